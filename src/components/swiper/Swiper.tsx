import type { ReactElement, Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselProps, type CarouselRef } from 'react-native-reanimated-carousel';

import { useLayout } from '@/components/useLayout';

import { horizontalPan } from './horizontalPan';
import PaginationItem, { DEFAULT_DOT_PADDING, DEFAULT_DOT_SIZE } from './PaginationItem';
import SidePaginiationDot from './SidePaginiationDot';

export const SwiperDotType = { dot: 'dot', side: 'side' } as const;
export type { CarouselRef as SwiperHandle } from 'react-native-reanimated-carousel';

type SwiperProps<Item> = Omit<
  CarouselProps<Item>,
  'data' | 'renderItem' | 'progress' | 'style' | 'layout' | 'itemAnimation'
> & {
  data: readonly Item[];
  renderItem: (page: { item: Item; index: number }) => ReactElement;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Receives the carousel's handle. */
  mRef?: Ref<CarouselRef>;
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
  renderItem,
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
          style={{ width: size.width, height: size.height }}
          itemSize={size.width || undefined}
          loop={loop}
          defaultIndex={defaultIndex}
          data={data as Item[]}
          snapMode={pagingEnabled ? 'page' : snapEnabled ? 'nearest' : 'none'}
          renderItem={renderItem}
          onConfigurePanGesture={horizontalPan}
          progress={progress}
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
