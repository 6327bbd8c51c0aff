import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const checkout = {
  ShopOrderSheet: lazy(() => import('@/screens/checkout/ShopOrderSheet')),
  ShopOrderFinish: lazy(() => import('@/screens/checkout/ShopOrderFinish')),
  ClassOrderSheet: lazy(() => import('@/screens/checkout/ClassOrderSheet')),
  MyShopOrder: lazy(() => import('@/screens/checkout/history/MyShopOrder')),
  MyShopOrderDetail: lazy(() => import('@/screens/checkout/history/MyShopOrderDetail')),
  MyShopOrderCancel: lazy(() => import('@/screens/checkout/history/MyShopOrderCancel')),
  MyClassOrder: lazy(() => import('@/screens/checkout/history/MyClassOrder')),
  MyClassOrderDetail: lazy(() => import('@/screens/checkout/history/MyClassOrderDetail')),
  MyClassOrderCancel: lazy(() => import('@/screens/checkout/history/MyClassOrderCancel')),
  ShopOrderSheetCouponList: lazy(() => import('@/screens/checkout/ShopOrderSheetCouponList')),
  ClassOrderSheetCouponList: lazy(() => import('@/screens/checkout/ClassOrderSheetCouponList')),
  ShopPayment: lazy(() => import('@/screens/checkout/ShopPayment')),
} satisfies Screens;
