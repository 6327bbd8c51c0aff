import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

const DOUBLE_TAP = 300;

/**
 * The touch layer around a popup. Screen readers skip it: they leave with the back key or a button. The second tap of a
 * double tap on the button that opened the popup lands here, and isn't meant to close it.
 */
export function Outside({ onPress }: { onPress: () => void }) {
  const [shownAt] = useState(() => Date.now());
  const press = () => {
    if (Date.now() - shownAt > DOUBLE_TAP) onPress();
  };
  return (
    <Pressable
      testID="outside"
      accessible={false}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, styles.layer]}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({ layer: { cursor: 'auto' } });
