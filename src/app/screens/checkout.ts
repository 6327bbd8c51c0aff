import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const ShopOrderSheet = lazy(() => import('@/screens/checkout/ShopOrderSheet'));
export const ShopOrderFinish = lazy(() => import('@/screens/checkout/ShopOrderFinish'));
export const ClassOrderSheet = lazy(() => import('@/screens/checkout/ClassOrderSheet'));
export const MyShopOrder = NotReady;
export const MyShopOrderDetail = NotReady;
export const MyShopOrderCancel = NotReady;
export const MyClassOrder = NotReady;
export const MyClassOrderDetail = NotReady;
export const MyClassOrderCancel = NotReady;
export const ShopOrderSheetCouponList = lazy(() => import('@/screens/checkout/ShopOrderSheetCouponList'));
export const ClassOrderSheetCouponList = lazy(() => import('@/screens/checkout/ClassOrderSheetCouponList'));
export const ShopPayment = lazy(() => import('@/screens/checkout/ShopPayment'));
