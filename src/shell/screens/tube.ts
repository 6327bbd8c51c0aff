import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const tube = {
  TubeYelu: lazy(() => import('@/screens/tube/TubeYelu')),
  TubePick: lazy(() => import('@/screens/tube/TubePick')),
  TubeSearch: lazy(() => import('@/screens/tube/TubeSearch')),
  TubePlayer: lazy(() => import('@/screens/tube/TubePlayer')),
  TubeParentLock: lazy(() => import('@/screens/tube/TubeParentLock')),
} satisfies Screens;
