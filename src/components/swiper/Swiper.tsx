import type { Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLayout } from '@/components/look/useLayout';
import { useSharedValue } from '@/platform/animation';

import { Carousel, type CarouselHandle, type CarouselProps } from './Carousel';
import PaginationItem, { DEFAULT_DOT_PADDING, DEFAULT_DOT_SIZE } from './PaginationItem';
import SidePaginiationDot from './SidePaginiationDot';

export const SwiperDotType = { dot: 'dot', side: 'side' } as const;
export type SwiperHandle = CarouselHandle;

type SwiperProps<Item> = Omit<CarouselProps<Item>, 'width' | 'height' | 'progress' | 'snap' | 'ref'> & {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Receives the carousel's handle. */
  mRef?: Ref<CarouselHandle>;
  dotType?: keyof typeof SwiperDotType;
  dotSize?: number;
  dotContainerStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
  /** Turns every dot by 90 degrees. */
  isRotate?: boolean;
  showIndicator?: boolean;
  pagingEnabled?: boolean;
  snapEnabled?: boolean;
};

/** A carousel of pages with a row of dots; other properties go to the carousel. */
export default function Swiper<Item>({
  data,
  width = 0,
  height,
  style,
  mRef,
  dotType = SwiperDotType.dot,
  dotSize = DEFAULT_DOT_SIZE,
  dotContainerStyle,
  dotStyle,
  dotActiveStyle,
  isRotate = false,
  showIndicator = true,
  defaultIndex = 0,
  loop = true,
  pagingEnabled = true,
  snapEnabled = false,
  ...carousel
}: SwiperProps<Item>) {
  const [size, onLayout] = useLayout({ focusOnWidth: true, focusOnHeight: true, width, height });
  const progress = useSharedValue(defaultIndex);
  const Dot = dotType === SwiperDotType.side ? SidePaginiationDot : PaginationItem;
  const count = data.length;
  return (
    <View style={style} onLayout={onLayout}>
      {size.height !== undefined && (
        <Carousel
          ref={mRef}
          data={data}
          width={size.width ?? 0}
          height={size.height}
          progress={progress}
          loop={loop}
          defaultIndex={defaultIndex}
          snap={pagingEnabled ? 'page' : snapEnabled ? 'nearest' : 'none'}
          {...carousel}
        />
      )}
      {size.height !== undefined && showIndicator && (
        <View
          style={[
            styles.dots,
            { width: count * DEFAULT_DOT_SIZE + (count - 1) * DEFAULT_DOT_PADDING },
            dotContainerStyle,
          ]}
        >
          {data.map((_, index) => (
            <Dot
              key={index}
              animValue={progress}
              index={index}
              length={count}
              size={dotSize}
              dotStyle={dotStyle}
              dotActiveStyle={dotActiveStyle}
              isRotate={isRotate}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 30,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
});
