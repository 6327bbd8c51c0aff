import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const home = {
  YeluMission: lazy(() => import('@/screens/home/YeluMission')),
  Event: lazy(() => import('@/screens/home/Event')),
  EventDetail: lazy(() => import('@/screens/home/EventDetail')),
  EventVote: lazy(() => import('@/screens/home/EventVote')),
} satisfies Screens;
