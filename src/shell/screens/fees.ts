import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const fees = {
  TeachingAisPayment: lazy(() => import('@/screens/fees/TeachingAisPayment')),
  MyTeachingAisOrder: lazy(() => import('@/screens/fees/MyTeachingAisOrder')),
  MyTeachingAisOrderCancel: lazy(() => import('@/screens/fees/MyTeachingAisOrderCancel')),
  MyTeachingAisOrderCancelDetail: lazy(() => import('@/screens/fees/MyTeachingAisOrderCancelDetail')),
  Souvenir: lazy(() => import('@/screens/fees/Souvenir')),
  ClassChange: lazy(() => import('@/screens/fees/ClassChange')),
  ClassChangeDetail: lazy(() => import('@/screens/fees/ClassChangeDetail')),
} satisfies Screens;
