import type { ReactNode } from 'react';

import { Lottie, type LottieProps } from '@/platform/Lottie';

const animations: Record<string, object> = {
  home_Icon_1: require('@/assets/lottie/home_Icon_1.json'),
  home_Icon_2: require('@/assets/lottie/home_Icon_2.json'),
  home_Icon_3: require('@/assets/lottie/home_Icon_3.json'),
  home_Icon_4: require('@/assets/lottie/home_Icon_4.json'),
  home_Icon_5: require('@/assets/lottie/home_Icon_5.json'),
  home_Icon_6: require('@/assets/lottie/home_Icon_6.json'),
  home_Icon_7: require('@/assets/lottie/home_Icon_7.json'),
  home_Icon_8: require('@/assets/lottie/home_Icon_8.json'),
  home_Icon_9: require('@/assets/lottie/home_Icon_9.json'),
  home_Icon_10: require('@/assets/lottie/home_Icon_10.json'),
  home_Icon_11: require('@/assets/lottie/home_Icon_11.json'),
};

export type HomeIconAnimationProps = Omit<LottieProps, 'source'> & { name: string; placeholder: ReactNode };

/** The animations are in a file of their own, so that the first screen doesn't wait for them. */
export default function HomeIconAnimation({ name, ...settings }: HomeIconAnimationProps) {
  return <Lottie source={animations[name]!} {...settings} />;
}
