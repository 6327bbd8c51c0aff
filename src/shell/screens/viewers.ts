import { lazy } from '@/components/navigators/lazy';

export const AgreeTerms = lazy(() => import('@/screens/viewers/AgreeTerms'));
export const CommunityImageDetail = lazy(() => import('@/screens/viewers/CommunityImageDetail'));
export const ImageDetail = lazy(() => import('@/screens/viewers/ImageDetail'));
export const ImageZoomViewer = lazy(() => import('@/screens/viewers/ImageZoomViewer'));
export const MediaViewer = lazy(() => import('@/screens/viewers/MediaViewer'));
export const Tutorial = lazy(() => import('@/screens/viewers/Tutorial'));
export const WebViewModal = lazy(() => import('@/screens/viewers/WebViewModal'));
