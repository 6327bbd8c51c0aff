import type { ReactElement } from 'react';
import { Carousel, type CarouselProps } from 'react-native-reanimated-carousel';

import type { BannerRecord } from '@/api/common';
import { horizontalPan } from '@/components/swiper/horizontalPan';

export type BannerCarouselProps = Pick<
  CarouselProps<BannerRecord>,
  'data' | 'keyExtractor' | 'progress' | 'autoplay' | 'autoplayInterval'
> & {
  size: { width: number; height: number };
  renderItem: (page: { item: BannerRecord; index: number }) => ReactElement;
};

/** Banners that follow each other in a circle; a single one stays where it is. */
export default function BannerCarousel({ size, data, autoplay, ...carousel }: BannerCarouselProps) {
  const several = data.length > 1;
  return (
    <Carousel
      data={data}
      style={size}
      itemSize={size.width}
      loop={several}
      scrollEnabled={several}
      autoplay={several && autoplay}
      onConfigurePanGesture={horizontalPan}
      {...carousel}
    />
  );
}
