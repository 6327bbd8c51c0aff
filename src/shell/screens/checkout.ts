import { lazy } from '@/components/navigators/lazy';

export const ShopOrderSheet = lazy(() => import('@/screens/checkout/ShopOrderSheet'));
export const ShopOrderFinish = lazy(() => import('@/screens/checkout/ShopOrderFinish'));
export const ClassOrderSheet = lazy(() => import('@/screens/checkout/ClassOrderSheet'));
export const MyShopOrder = lazy(() => import('@/screens/checkout/history/MyShopOrder'));
export const MyShopOrderDetail = lazy(() => import('@/screens/checkout/history/MyShopOrderDetail'));
export const MyShopOrderCancel = lazy(() => import('@/screens/checkout/history/MyShopOrderCancel'));
export const MyClassOrder = lazy(() => import('@/screens/checkout/history/MyClassOrder'));
export const MyClassOrderDetail = lazy(() => import('@/screens/checkout/history/MyClassOrderDetail'));
export const MyClassOrderCancel = lazy(() => import('@/screens/checkout/history/MyClassOrderCancel'));
export const ShopOrderSheetCouponList = lazy(() => import('@/screens/checkout/ShopOrderSheetCouponList'));
export const ClassOrderSheetCouponList = lazy(() => import('@/screens/checkout/ClassOrderSheetCouponList'));
export const ShopPayment = lazy(() => import('@/screens/checkout/ShopPayment'));
