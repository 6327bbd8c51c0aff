import { lazy } from '@/components/navigators/lazy';

export const YeluMission = lazy(() => import('@/screens/home/YeluMission'));
export const Event = lazy(() => import('@/screens/home/Event'));
export const EventDetail = lazy(() => import('@/screens/home/EventDetail'));
export const EventVote = lazy(() => import('@/screens/home/EventVote'));
