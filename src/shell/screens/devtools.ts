import { lazy } from '@/components/navigators/lazy';

export const Published = lazy(() => import('@/published/Published'));
export const Samples = lazy(() => import('@/devtools/Samples'));
