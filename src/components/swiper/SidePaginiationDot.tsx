import { StyleSheet } from 'react-native';

import { Animated, useAnimatedStyle } from '@/platform/animation';

import { dotOffset, type DotProps } from './dots';

export const DEFAULT_DOT_SIZE = 5;
/** @public */
export const DEFAULT_DOT_PADDING = 10;

/** A page dot: a pill that stretches to three times its size at its page. */
export default function SidePaginiationDot({
  animValue,
  index,
  length,
  size = DEFAULT_DOT_SIZE,
  dotStyle,
  dotActiveStyle,
  isRotate = false,
}: DotProps & { isRotate?: boolean }) {
  const stretch = useAnimatedStyle(() => ({
    width: size * (3 - 2 * Math.abs(dotOffset(animValue.get(), index, length))),
  }));
  const slide = useAnimatedStyle(() => {
    const offset = dotOffset(animValue.get(), index, length);
    return { width: size * (3 - 2 * Math.abs(offset)), transform: [{ translateX: offset * size }] };
  });
  return (
    <Animated.View
      style={[styles.dot, { height: size, borderRadius: size / 2 }, isRotate && styles.rotated, dotStyle, stretch]}
    >
      <Animated.View style={[styles.fill, { borderRadius: size / 2 }, dotActiveStyle, slide]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dot: { marginHorizontal: 2.5, overflow: 'hidden', backgroundColor: 'rgba(17, 17, 17, 0.4)' },
  rotated: { transform: [{ rotateZ: '90deg' }] },
  fill: { flex: 1, opacity: 1, backgroundColor: '#111' },
});
