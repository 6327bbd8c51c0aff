import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const Shop = lazy(() => import('@/screens/mall/Shop'));
export const ShopProductDetail = lazy(() => import('@/screens/mall/ShopProductDetail'));
export const ShopProductSearch = NotReady;
export const ShopCart = lazy(() => import('@/screens/mall/ShopCart'));
