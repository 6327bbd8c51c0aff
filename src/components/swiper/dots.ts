import type { StyleProp, ViewStyle } from 'react-native';

import { clamp } from '@/base/clamp';
import type { SharedValue } from '@/platform/animation';

export type DotProps = {
  /** The carousel's position as a fractional page index; it may run on past the last page. */
  animValue: Pick<SharedValue<number>, 'get'>;
  index: number;
  length: number;
  size?: number;
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
};

/** How far the carousel has moved on from a dot's page: 0 on it, -1 or less before it, 1 or more after it. */
export function dotOffset(position: number, index: number, length: number) {
  'worklet';
  const page = length > 0 ? ((position % length) + length) % length : 0;
  // Past the last page a looping carousel comes to the first one.
  const offset = index === 0 && page > length - 1 ? page - length : page - index;
  return clamp(offset, -1, 1);
}
