import { lazy } from '@/components/navigators/lazy';

export const ChildrenManagement = lazy(() => import('@/screens/children/ChildrenManagement'));
export const ChildrenRegisterNModify = lazy(() => import('@/screens/children/ChildrenRegisterNModify'));
export const AttendenceStatPopup = lazy(() => import('@/screens/children/AttendenceStatPopup'));
