import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const mypage = {
  MyYelu: lazy(() => import('@/screens/mypage/MyYelu')),
  MyFavorite: lazy(() => import('@/screens/mypage/MyFavorite')),
  MyCoupon: lazy(() => import('@/screens/mypage/MyCoupon')),
  YeluPick: lazy(() => import('@/screens/mypage/YeluPick')),
  MyClassInfo: lazy(() => import('@/screens/mypage/MyClassInfo')),
  MyClassInfoDetail: lazy(() => import('@/screens/mypage/MyClassInfoDetail')),
} satisfies Screens;
