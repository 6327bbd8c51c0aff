import type { CarouselPanGesture } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';

import { swallowClick } from '@/components/swallowClick';

/**
 * For `onConfigurePanGesture` of every horizontal carousel: it takes over only after 10 points of sideways movement,
 * a browser keeps scrolling the page under a finger that moves up or down, and a drag with the mouse presses nothing.
 */
export function horizontalPan(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]);
  gesture.config.touchAction = 'pan-y';
  gesture.onEnd(() => {
    'worklet';
    scheduleOnRN(swallowClick);
  });
}
