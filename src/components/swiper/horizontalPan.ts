import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

/**
 * For `onConfigurePanGesture` of every horizontal carousel: it takes over only after 10 points of sideways movement,
 * and a browser keeps scrolling the page under a finger that moves up or down.
 */
export function horizontalPan(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}
