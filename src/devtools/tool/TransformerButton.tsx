import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, TouchableOpacity } from 'react-native';

type TransformerButtonProps = { onPress?: () => void; /** Shows a cross, otherwise a back arrow. */ isClose?: boolean };

/** A button whose icon changes between a cross and a back arrow, with an animation. */
export function TransformerButton({ onPress, isClose = true }: TransformerButtonProps) {
  const [turned] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turned, {
      toValue: isClose ? 0 : 1,
      duration: 600,
      easing: Easing.elastic(3),
      useNativeDriver: false,
    }).start();
  }, [isClose, turned]);

  const between = (from: number | string, to: number | string) =>
    turned.interpolate({ inputRange: [0, 1], outputRange: [from, to] as number[] });
  const bar = (from: number, y: number) => ({
    width: between(15, 9),
    transform: [
      { rotate: between(`${from}deg`, `${-from}deg`) },
      { translateX: between(0, 2) },
      { translateY: between(0, y) },
    ],
  });
  return (
    <TouchableOpacity
      role="button"
      aria-label={isClose ? '닫기' : '뒤로'}
      hitSlop={10}
      onPress={onPress}
      style={styles.button}
    >
      <Animated.View style={[styles.bar, bar(45, -2)]} />
      <Animated.View style={[styles.bar, bar(-45, 2)]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', height: 1, backgroundColor: '#333' },
});
