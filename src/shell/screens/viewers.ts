import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const viewers = {
  AgreeTerms: lazy(() => import('@/screens/viewers/AgreeTerms')),
  CommunityImageDetail: lazy(() => import('@/screens/viewers/CommunityImageDetail')),
  ImageDetail: lazy(() => import('@/screens/viewers/ImageDetail')),
  ImageZoomViewer: lazy(() => import('@/screens/viewers/ImageZoomViewer')),
  MediaViewer: lazy(() => import('@/screens/viewers/MediaViewer')),
  Tutorial: lazy(() => import('@/screens/viewers/Tutorial')),
  WebViewModal: lazy(() => import('@/screens/viewers/WebViewModal')),
} satisfies Screens;
