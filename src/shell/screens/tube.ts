import { lazy } from '@/components/navigators/lazy';

export const TubeYelu = lazy(() => import('@/screens/tube/TubeYelu'));
export const TubePick = lazy(() => import('@/screens/tube/TubePick'));
export const TubeSearch = lazy(() => import('@/screens/tube/TubeSearch'));
export const TubePlayer = lazy(() => import('@/screens/tube/TubePlayer'));
export const TubeParentLock = lazy(() => import('@/screens/tube/TubeParentLock'));
