import { lazy } from '@/components/loading/lazy';

export const MyYelu = lazy(() => import('@/screens/mypage/MyYelu'));
export const NoticeDetail = lazy(() => import('@/screens/mypage/NoticeDetail'));
export const MyFavorite = lazy(() => import('@/screens/mypage/MyFavorite'));
export const MyCoupon = lazy(() => import('@/screens/mypage/MyCoupon'));
export const YeluPick = lazy(() => import('@/screens/mypage/YeluPick'));
export const MyClassInfo = lazy(() => import('@/screens/mypage/MyClassInfo'));
export const MyClassInfoDetail = lazy(() => import('@/screens/mypage/MyClassInfoDetail'));
