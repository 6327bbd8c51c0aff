import { lazy } from '@/components/loading/lazy';

export const Published = lazy(() => import('@/published/Published'));
export const Samples = lazy(() => import('@/devtools/Samples'));
