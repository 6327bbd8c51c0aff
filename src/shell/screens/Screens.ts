import type { ComponentType } from 'react';

import type { RouteName } from '@/navigation/routes';

/** The screens of an area by their routes. The type check refuses a screen whose route was removed. */
export type Screens = { [Name in RouteName]?: ComponentType };
