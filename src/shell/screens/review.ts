import { lazy } from '@/components/navigators/lazy';

export const ShopProductReviewWrite = lazy(() => import('@/screens/review/ShopProductReviewWrite'));
export const MyReviewWrite = lazy(() => import('@/screens/review/MyReviewWrite'));
export const MyReviewProduct = lazy(() => import('@/screens/review/MyReviewProduct'));
export const MyReviewClass = lazy(() => import('@/screens/review/MyReviewClass'));
export const ShopProductReviewDetail = lazy(() => import('@/screens/review/ShopProductReviewDetail'));
export const ReviewDetailPopup = lazy(() => import('@/screens/review/ReviewDetailPopup'));
export const MyReviewDetailPopup = lazy(() => import('@/screens/review/MyReviewDetailPopup'));
export const MyReviewProductDetail = lazy(() => import('@/screens/review/MyReviewProductDetail'));
