import type { ComponentType } from 'react';

import type { RouteName } from '@/navigation/routes';

/** The screens of an area by their routes. One that outlives its route fails the type check. */
export type Screens = { [Name in RouteName]?: ComponentType };
