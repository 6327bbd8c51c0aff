import { lazy } from '@/components/navigators/lazy';

export const MyYelu = lazy(() => import('@/screens/mypage/MyYelu'));
export const MyFavorite = lazy(() => import('@/screens/mypage/MyFavorite'));
export const MyCoupon = lazy(() => import('@/screens/mypage/MyCoupon'));
export const YeluPick = lazy(() => import('@/screens/mypage/YeluPick'));
export const MyClassInfo = lazy(() => import('@/screens/mypage/MyClassInfo'));
export const MyClassInfoDetail = lazy(() => import('@/screens/mypage/MyClassInfoDetail'));
