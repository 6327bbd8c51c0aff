import { OS } from '@/platform/system';

import { lazyPage, type PageSection } from '../catalogue/page';

const samples = [
  OS === 'ios' && lazyPage('AppleLoginSample', () => import('./AppleLoginSample'), { title: 'AppleLoginSample' }),
  lazyPage('KakaoLoginSample', () => import('./KakaoLoginSample'), { title: 'kakaoLoginSample' }),
  lazyPage('PopupSample', () => import('./PopupSample'), { title: 'PopupSample' }),
  lazyPage('SplashSample', () => import('./SplashSample'), { title: 'SplashSample' }),
  lazyPage('SpinnerSample', () => import('./SpinnerSample'), { title: 'SpinnerSample' }),
  lazyPage('ToastSample', () => import('./ToastSample'), { title: 'ToastSample' }),
  lazyPage('ProfileSample', () => import('./ProfileSample'), { title: '프로필 샘플 페이지' }),
  lazyPage('SpringAnimationSample', () => import('./SpringAnimationSample'), { title: 'Reanimated' }),
  lazyPage('FillButtonSample', () => import('./FillButtonSample'), { title: 'FillButtonSample' }),
  lazyPage('KeywordSample', () => import('./KeywordSample'), { title: 'KeywordSample' }),
  lazyPage('KakaoMapSample', () => import('./KakaoMapSample'), {
    title: 'KakaoMapSample',
    headerShown: false,
    gestureEnabled: false,
  }),
  lazyPage('VideoSample', () => import('./VideoSample'), { title: 'VideoSample' }),
  lazyPage('CarouselSample', () => import('./CarouselSample'), { title: 'CarouselSample' }),
  lazyPage('PostcodeSample', () => import('./PostcodeSample'), { title: 'PostcodeSample' }),
  lazyPage('PhotoPickerSample', () => import('./PhotoPickerSample'), { title: 'PhotoPickerSample' }),
  lazyPage('CalendarSample', () => import('./CalendarSample'), { title: 'CalendarSample' }),
  lazyPage('CheckAndRadio', () => import('./CheckAndRadio'), { title: 'Check and Radio Sample' }),
  lazyPage('BrickListSample', () => import('./BrickListSample'), { title: 'BrickListSample' }),
];

/** The samples: one page for each shared control or external service. */
export const SampleList: readonly PageSection[] = [{ title: 'Sample', data: samples.filter((sample) => !!sample) }];
