import type { StyleProp, ViewStyle } from 'react-native';

import { clamp } from '@/base/clamp';
import type { SharedValue } from '@/platform/animation';

export type DotProps = {
  /** The carousel's position as a fractional page index. In a loop it goes on past the last page. */
  animValue: Pick<SharedValue<number>, 'get'>;
  index: number;
  length: number;
  size?: number;
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
};

/** How far the carousel is from a dot's page: 0 on it, up to -1 before it, up to 1 after it. */
export function dotOffset(position: number, index: number, length: number) {
  'worklet';
  const page = length > 0 ? ((position % length) + length) % length : 0;
  // After the last page, a looping carousel moves towards the first one.
  const offset = index === 0 && page > length - 1 ? page - length : page - index;
  return clamp(offset, -1, 1);
}
