import { lazy } from '@/components/navigators/lazy';

export const TeachingAisPayment = lazy(() => import('@/screens/fees/TeachingAisPayment'));
export const MyTeachingAisOrder = lazy(() => import('@/screens/fees/MyTeachingAisOrder'));
export const MyTeachingAisOrderCancel = lazy(() => import('@/screens/fees/MyTeachingAisOrderCancel'));
export const MyTeachingAisOrderCancelDetail = lazy(() => import('@/screens/fees/MyTeachingAisOrderCancelDetail'));
export const Souvenir = lazy(() => import('@/screens/fees/Souvenir'));
export const ClassChange = lazy(() => import('@/screens/fees/ClassChange'));
export const ClassChangeDetail = lazy(() => import('@/screens/fees/ClassChangeDetail'));
