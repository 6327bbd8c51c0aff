import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const TubeYelu = NotReady;
export const TubePick = NotReady;
export const TubeSearch = NotReady;
export const TubePlayer = lazy(() => import('@/screens/tube/TubePlayer'));
export const TubeParentLock = lazy(() => import('@/screens/tube/TubeParentLock'));
