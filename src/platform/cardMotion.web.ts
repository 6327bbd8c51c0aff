import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';

import { moves } from './browserAnimation/values';

const move = (duration: number) => ({
  animation: 'timing' as const,
  config: { duration, easing: Easing.out(Easing.cubic) },
});

/**
 * In a browser cards move only when told to; without a page, or for who wants no movement, they don't. What opens is
 * moved by `slideIn`, which leaves the processor to what is being drawn.
 */
export const cardMotion: StackNavigationOptions =
  globalThis.document && moves
    ? { animation: 'slide_from_right', transitionSpec: { open: move(0), close: move(200) } }
    : { animation: 'none' };
