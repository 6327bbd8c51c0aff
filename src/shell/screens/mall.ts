import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const mall = {
  Shop: lazy(() => import('@/screens/mall/Shop')),
  ShopProductDetail: lazy(() => import('@/screens/mall/ShopProductDetail')),
  ShopProductSearch: lazy(() => import('@/screens/mall/ShopProductSearch')),
  ShopCart: lazy(() => import('@/screens/mall/ShopCart')),
} satisfies Screens;
