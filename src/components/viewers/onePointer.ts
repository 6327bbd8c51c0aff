import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

import { horizontalPan } from '@/components/swiper/horizontalPan';

/** For carousels of zoomable pictures: two fingers zoom and never turn the page. */
export function onePointer(gesture: CarouselPanGesture) {
  horizontalPan(gesture);
  gesture.maxPointers(1);
}
