import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const MyYelu = lazy(() => import('@/screens/mypage/MyYelu'));
export const NoticeDetail = NotReady;
export const MyFavorite = NotReady;
export const MyCoupon = NotReady;
export const YeluPick = NotReady;
export const MyClassInfo = lazy(() => import('@/screens/mypage/MyClassInfo'));
export const MyClassInfoDetail = lazy(() => import('@/screens/mypage/MyClassInfoDetail'));
