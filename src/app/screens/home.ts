import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const YeluMission = lazy(() => import('@/screens/home/YeluMission'));
export const Event = lazy(() => import('@/screens/home/Event'));
export const EventDetail = lazy(() => import('@/screens/home/EventDetail'));
export const EventVote = NotReady;
