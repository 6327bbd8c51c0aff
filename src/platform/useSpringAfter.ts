import { useDerivedValue, withSpring, type SharedValue } from 'react-native-reanimated';

import { clamp } from '@/base/clamp';

/** Goes after another value as a weight on a spring does, and no further than from 0 to `end`. */
export const useSpringAfter = (
  value: SharedValue<number>,
  end: number,
  spring: { damping: number; stiffness: number },
) => useDerivedValue(() => withSpring(clamp(value.get(), 0, end), spring));
