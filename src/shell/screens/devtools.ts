import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const devtools = {
  Published: lazy(() => import('@/published/Published')),
  Samples: lazy(() => import('@/devtools/Samples')),
} satisfies Screens;
