import { lazy } from '@/components/navigators/lazy';

export const DroperCategoryDetail = lazy(() => import('@/screens/booking/DroperCategoryDetail'));
export const DroperReservationDetail = lazy(() => import('@/screens/booking/DroperReservationDetail'));
export const ReservationStepMain = lazy(() => import('@/screens/booking/ReservationStepMain'));
export const ReservationSelectDate = lazy(() => import('@/screens/booking/ReservationSelectDate'));
export const ReservationSelectTeacher = lazy(() => import('@/screens/booking/ReservationSelectTeacher'));
export const ReservationSelectChildren = lazy(() => import('@/screens/booking/ReservationSelectChildren'));
export const ReservationStepLast = lazy(() => import('@/screens/booking/ReservationStepLast'));
export const ClassRegister = lazy(() => import('@/screens/booking/ClassRegister'));
export const SearchDroperClassFilter = lazy(() => import('@/screens/booking/SearchDroperClassFilter'));
export const ClassCurriculumListPopup = lazy(() => import('@/screens/booking/ClassCurriculumListPopup'));
export const EmptyTeacherPopup = lazy(() => import('@/screens/booking/EmptyTeacherPopup'));
