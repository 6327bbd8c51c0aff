import { lazy, Suspense, type ComponentType } from 'react';
import { View } from 'react-native';

import type { LottieProps } from './Lottie';

export type { LottieProps } from './Lottie';

/** An animation whose player can't be loaded leaves its place empty and everything else alone. */
const Player = lazy<ComponentType<Omit<LottieProps, 'style'>>>(() =>
  import('./LottiePlayer').catch(() => ({ default: () => null })),
);

/** A drawn animation. Its player comes on first use. */
export function Lottie({ style, ...animation }: LottieProps) {
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <Suspense fallback={null}>
        <Player {...animation} />
      </Suspense>
    </View>
  );
}
