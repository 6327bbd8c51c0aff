import { useDerivedValue, withSpring, type SharedValue } from 'react-native-reanimated';

import { clamp } from '@/base/clamp';

/** Follows another value as if a spring pulled it, but only between 0 and `end`. */
export const useSpringFollower = (
  value: SharedValue<number>,
  end: number,
  spring: { damping: number; stiffness: number },
) => useDerivedValue(() => withSpring(clamp(value.get(), 0, end), spring));
