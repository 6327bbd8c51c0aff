import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';

const move = (duration: number) => ({
  animation: 'timing' as const,
  config: { duration, easing: Easing.out(Easing.cubic) },
});

/** In a browser cards move only when told to; without a page there is nothing to move. */
export const cardMotion: StackNavigationOptions = globalThis.document
  ? { animation: 'slide_from_right', transitionSpec: { open: move(260), close: move(200) } }
  : { animation: 'none' };
