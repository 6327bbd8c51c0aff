import { OS } from '@/platform/system';

import { page, type PageSection } from '../catalogue/page';

const samples = [
  OS === 'ios' && page('AppleLoginSample', () => import('./AppleLoginSample'), { title: 'AppleLoginSample' }),
  page('KakaoLoginSample', () => import('./KakaoLoginSample'), { title: 'kakaoLoginSample' }),
  page('PopupSample', () => import('./PopupSample'), { title: 'PopupSample' }),
  page('SplashSample', () => import('./SplashSample'), { title: 'SplashSample' }),
  page('SpinnerSample', () => import('./SpinnerSample'), { title: 'SpinnerSample' }),
  page('ToastSample', () => import('./ToastSample'), { title: 'ToastSample' }),
  page('ProfileSample', () => import('./ProfileSample'), { title: '프로필 샘플 페이지' }),
  page('SpringAnimationSample', () => import('./SpringAnimationSample'), { title: 'Reanimated' }),
  page('FillButtonSample', () => import('./FillButtonSample'), { title: 'FillButtonSample' }),
  page('KeywordSample', () => import('./KeywordSample'), { title: 'KeywordSample' }),
  page('KakaoMapSample', () => import('./KakaoMapSample'), {
    title: 'KakaoMapSample',
    headerShown: false,
    gestureEnabled: false,
  }),
  page('VideoSample', () => import('./VideoSample'), { title: 'VideoSample' }),
  page('CarouselSample', () => import('./CarouselSample'), { title: 'CarouselSample' }),
  page('PostcodeSample', () => import('./PostcodeSample'), { title: 'PostcodeSample' }),
  page('PhotoPickerSample', () => import('./PhotoPickerSample'), { title: 'PhotoPickerSample' }),
  page('CalendarSample', () => import('./CalendarSample'), { title: 'CalendarSample' }),
  page('CheckAndRadio', () => import('./CheckAndRadio'), { title: 'Check and Radio Sample' }),
  page('BrickListSample', () => import('./BrickListSample'), { title: 'BrickListSample' }),
];

/** Every shared control and outside service on a screen of its own. */
export const SampleList: readonly PageSection[] = [{ title: 'Sample', data: samples.filter((sample) => !!sample) }];
