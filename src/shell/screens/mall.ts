import { lazy } from '@/components/navigators/lazy';

export const Shop = lazy(() => import('@/screens/mall/Shop'));
export const ShopProductDetail = lazy(() => import('@/screens/mall/ShopProductDetail'));
export const ShopProductSearch = lazy(() => import('@/screens/mall/ShopProductSearch'));
export const ShopCart = lazy(() => import('@/screens/mall/ShopCart'));
