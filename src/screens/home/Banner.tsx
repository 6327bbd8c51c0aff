import { StyleSheet, View } from 'react-native';

import { setBannerStatistics, type BannerRecord } from '@/api/common';
import { AppLinkType } from '@/base/constants';
import { useServerLink } from '@/components/links/useServerLink';
import { colors } from '@/components/look/theme';
import { rememberPlace } from '@/components/overlays/rememberPlace';
import { Touchable } from '@/components/pressing/Touchable';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Carousel } from '@/components/swiper/Carousel';
import DroperPaginationItem from '@/components/swiper/DroperPaginationItem';
import { useSharedValue } from '@/platform/animation';
import { Picture } from '@/platform/Picture';
import { useWindow } from '@/platform/useWindow';

const heights = { top: 275 / 390, middle: 116 / 390, bottom: 116 / 390 };
const intervals = { top: 5000, middle: 3000 };
export type BannerPosition = keyof typeof heights;

/** The size of the pictures at a position. */
export function useBannerSize(position: BannerPosition) {
  const { width } = useWindow();
  return { width, height: width * heights[position] };
}

type BannerProps = {
  bannerList?: BannerRecord[];
  position: BannerPosition;
  /** The carousel moves on by itself. */
  autoPlay?: boolean;
};

/** Pictures with links: a carousel at the top and in the middle of the page, a single picture at the bottom. */
export function Banner({ bannerList = [], position, autoPlay = false }: BannerProps) {
  const size = useBannerSize(position);
  const progress = useSharedValue(0);
  const linkOf = useServerLink();

  const follow = async ({ bannerNo, bannerUrl, linkTy }: BannerRecord) => {
    const open = linkOf(bannerUrl, linkTy);
    const isOutside = linkTy === AppLinkType.OUT;
    if (isOutside) open?.(); // browsers only open a window during the touch itself
    const isStillHere = rememberPlace();
    try {
      if (bannerNo) await setBannerStatistics(bannerNo);
    } catch {
      return; // a banner whose tap can't be counted doesn't open
    }
    // A parent who has moved to another screen meanwhile stays there.
    if (!isOutside && isStillHere()) open?.();
  };
  const press = useGuardedPress((banner: BannerRecord) => void follow(banner)); // a slow count blocks no other tap
  const renderItem = ({ item, index }: { item: BannerRecord; index: number }) => (
    <Touchable
      role="link"
      aria-label={`배너 ${index + 1}`}
      dimmed={1} // a swipe begins with a touch too, and must not dim the picture
      style={[styles.banner, size]}
      onPress={() => press(item)}
    >
      <Picture uri={item.imageUrl} fit="cover" />
    </Touchable>
  );

  const [first] = bannerList;
  if (!first) return null;
  if (position === 'bottom') return <View style={styles.ground}>{renderItem({ item: first, index: 0 })}</View>;

  const top = position === 'top';
  const several = bannerList.length > 1;
  return (
    <View style={[size, !top && styles.ground]}>
      <Carousel
        data={bannerList}
        {...size}
        progress={progress}
        loop={several}
        scrollEnabled={several}
        autoPlay={several && autoPlay}
        autoPlayInterval={intervals[position]}
        renderItem={renderItem}
      />
      <View style={[styles.dots, { bottom: top ? 30 : 23.5 }]}>
        {bannerList.map((banner, index) => (
          <DroperPaginationItem
            key={index}
            animValue={progress}
            index={index}
            length={bannerList.length}
            dotStyle={top && styles.lightDot}
            dotActiveStyle={top && styles.lightFill}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white },
  banner: { backgroundColor: colors.grayE },
  dots: { position: 'absolute', left: 20, flexDirection: 'row', pointerEvents: 'none' },
  lightDot: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  lightFill: { backgroundColor: colors.white },
});
