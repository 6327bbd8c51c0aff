import { StyleSheet, View } from 'react-native';

import { Animated, useAnimatedStyle } from '@/platform/animation';

import { dotOffset, type DotProps } from './dots';

export const DEFAULT_DOT_SIZE = 6;
export const DEFAULT_DOT_PADDING = 10;

/** A page dot: a circle whose dark fill slides through it as the pages pass. */
export default function PaginationItem({
  animValue,
  index,
  length,
  size = DEFAULT_DOT_SIZE,
  dotStyle,
  dotActiveStyle,
  isRotate = false,
}: DotProps & { isRotate?: boolean }) {
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: dotOffset(animValue.get(), index, length) * size }],
  }));
  return (
    <View
      style={[styles.dot, { width: size, height: size, borderRadius: size / 2 }, isRotate && styles.rotated, dotStyle]}
    >
      <Animated.View style={[styles.fill, { borderRadius: size / 2 }, dotActiveStyle, slide]} />
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { overflow: 'hidden', backgroundColor: 'rgba(17, 17, 17, 0.4)' },
  rotated: { transform: [{ rotateZ: '90deg' }] },
  fill: { flex: 1, backgroundColor: '#111' },
});
