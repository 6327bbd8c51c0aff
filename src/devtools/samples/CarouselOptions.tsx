import { useState } from 'react';
import { Button, View } from 'react-native';

import type { Snap } from '@/components/swiper/turning';

type SButtonProps = { title?: string; visible?: boolean; onPress: () => void };

/** A button in the system's style, in the middle of a row. */
export function SButton({ title = '', visible = true, onPress }: SButtonProps) {
  return (
    visible && (
      <View style={{ alignItems: 'center' }}>
        <Button title={title} onPress={onPress} />
      </View>
    )
  );
}

/** Options for the samples' carousels, with the buttons that change them. */
export function useCarouselOptions() {
  const [isVertical, setIsVertical] = useState(false);
  const [autoPlay, setAutoPlay] = useState(false);
  const [paging, setPaging] = useState(true);
  const [snapping, setSnapping] = useState(true);
  const snap: Snap = paging ? 'page' : snapping ? 'nearest' : 'none';
  const buttons = (
    <View style={{ gap: 4 }}>
      <SButton title={`AutoPlay:${autoPlay}`} onPress={() => setAutoPlay(!autoPlay)} />
      <SButton title={isVertical ? 'Set horizontal' : 'Set Vertical'} onPress={() => setIsVertical(!isVertical)} />
      <SButton title={`pagingEnabled:${paging}`} onPress={() => setPaging(!paging)} />
      <SButton title={`snapEnabled:${snapping}`} onPress={() => setSnapping(!snapping)} />
    </View>
  );
  return { isVertical, autoPlay, snap, buttons };
}
