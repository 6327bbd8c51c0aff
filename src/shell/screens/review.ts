import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const review = {
  ShopProductReviewWrite: lazy(() => import('@/screens/review/ShopProductReviewWrite')),
  MyReviewWrite: lazy(() => import('@/screens/review/MyReviewWrite')),
  MyReviewProduct: lazy(() => import('@/screens/review/MyReviewProduct')),
  MyReviewClass: lazy(() => import('@/screens/review/MyReviewClass')),
  ShopProductReviewDetail: lazy(() => import('@/screens/review/ShopProductReviewDetail')),
  ReviewDetailPopup: lazy(() => import('@/screens/review/ReviewDetailPopup')),
  MyReviewDetailPopup: lazy(() => import('@/screens/review/MyReviewDetailPopup')),
  MyReviewProductDetail: lazy(() => import('@/screens/review/MyReviewProductDetail')),
} satisfies Screens;
