import { useId, useState } from 'react';
import { Pressable, StyleSheet, type GestureResponderEvent } from 'react-native';

import { isMeantForAnother, QUICK } from '@/components/pressing/doubleTap';

/**
 * The touch layer around a popup. Screen readers skip it: they leave with the back key or a button. A tap that was on
 * its way when the popup came up was meant for what lay there before.
 */
export function Backdrop({ onPress }: { onPress: () => void }) {
  const id = useId();
  const [shownAt] = useState(() => Date.now());
  const press = (event: GestureResponderEvent) => {
    if (!isMeantForAnother(id, event) && Date.now() - shownAt > QUICK) onPress();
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
