import { useId, useState } from 'react';
import { Pressable, StyleSheet, type GestureResponderEvent } from 'react-native';

import { isMeantForOtherControl, DOUBLE_TAP_TIME } from '@/components/pressing/doubleTap';

/**
 * The area around a popup, which closes it when tapped. Screen readers skip it and use the back key or a button.
 * A tap right after the popup has opened is ignored, as it was meant for what was there before.
 */
export function Backdrop({ onPress }: { onPress: () => void }) {
  const id = useId();
  const [shownAt] = useState(() => Date.now());
  const press = (event: GestureResponderEvent) => {
    if (!isMeantForOtherControl(id, event) && Date.now() - shownAt > DOUBLE_TAP_TIME) onPress();
  };
  return (
    <Pressable
      testID="backdrop"
      accessible={false}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, styles.layer]}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({ layer: { cursor: 'auto' } });
