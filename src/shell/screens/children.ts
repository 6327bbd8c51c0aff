import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const children = {
  ChildrenManagement: lazy(() => import('@/screens/children/ChildrenManagement')),
  ChildrenRegisterNModify: lazy(() => import('@/screens/children/ChildrenRegisterNModify')),
  AttendenceStatPopup: lazy(() => import('@/screens/children/AttendenceStatPopup')),
} satisfies Screens;
