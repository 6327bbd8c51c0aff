import { lazy } from '@/components/loading/lazy';

export const AgreeTerms = lazy(() => import('@/components/viewers/AgreeTerms'));
export const CommunityImageDetail = lazy(() => import('@/components/viewers/CommunityImageDetail'));
export const ImageDetail = lazy(() => import('@/components/viewers/ImageDetail'));
export const ImageZoomViewer = lazy(() => import('@/components/viewers/ImageZoomViewer'));
export const MediaViewer = lazy(() => import('@/components/viewers/MediaViewer'));
export const Tutorial = lazy(() => import('@/components/viewers/Tutorial'));
export const WebViewModal = lazy(() => import('@/components/viewers/WebViewModal'));
