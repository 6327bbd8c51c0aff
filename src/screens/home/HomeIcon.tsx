import { lazy, Suspense, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { Drawing } from '@/platform/Drawing';

import type { HomeIconAnimationProps } from './HomeIconAnimation';
import type { HomeIconEntry } from './HomeIcons';

/** If the animation can't be loaded, the still picture stays. */
const HomeIconAnimation = lazy<ComponentType<HomeIconAnimationProps>>(() =>
  import('./HomeIconAnimation').catch(() => ({
    default: ({ placeholder }: HomeIconAnimationProps) => placeholder,
  })),
);

type HomeIconProps = {
  icon: HomeIconEntry;
  /** Whether the animation of an `animated` icon runs. */
  play?: boolean;
  animated?: boolean;
  /** A new value restarts the animation, without remounting the whole icon: a finger may be on it. */
  run?: string;
  onPress?: () => void;
  onFinishAnimate?: () => void;
};

/** One feature of the application: a picture and its name. */
export function HomeIcon({
  icon: { lottie, source, title },
  play = true,
  animated = true,
  run,
  onPress,
  onFinishAnimate,
}: HomeIconProps) {
  // Every animation begins with this picture, so an icon without animation needs no player.
  const still = <Drawing source={Images[source]} style={styles.still} />;
  return (
    <Touchable style={styles.cell} onPress={onPress}>
      <View style={styles.picture}>
        {lottie && animated ? (
          <Suspense fallback={still}>
            <HomeIconAnimation
              key={run}
              name={lottie}
              placeholder={still}
              style={styles.picture}
              playing={play}
              onFinish={onFinishAnimate}
            />
          </Suspense>
        ) : (
          still
        )}
      </View>
      <Text style={styles.title}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { width: '25%', alignItems: 'center' },
  // Takes no touches: browsers lose a press if the touched picture is replaced meanwhile.
  picture: { width: 65, height: 65, pointerEvents: 'none' },
  still: { position: 'absolute', top: 18, left: 12.5, width: 40, height: 40, resizeMode: 'contain' },
  title: { fontSize: 14, lineHeight: 18, textAlign: 'center', color: colors.black },
});
