import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const DroperCategoryDetail = lazy(() => import('@/screens/booking/DroperCategoryDetail'));
export const DroperReservationDetail = lazy(() => import('@/screens/booking/DroperReservationDetail'));
export const ReservationStepMain = NotReady;
export const ReservationSelectDate = NotReady;
export const ReservationSelectTeacher = NotReady;
export const ReservationSelectChildren = NotReady;
export const ReservationStepLast = NotReady;
export const ChildrenManagement = lazy(() => import('@/screens/booking/ChildrenManagement'));
export const ChildrenRegisterNModify = lazy(() => import('@/screens/booking/ChildrenRegisterNModify'));
export const ClassRegister = NotReady;
export const SearchDroperClassFilter = lazy(() => import('@/screens/booking/SearchDroperClassFilter'));
export const ClassCurriculumListPopup = NotReady;
export const EmptyTeacherPopup = NotReady;
export const AttendenceStatPopup = NotReady;
