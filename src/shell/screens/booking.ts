import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const booking = {
  DroperCategoryDetail: lazy(() => import('@/screens/booking/DroperCategoryDetail')),
  DroperReservationDetail: lazy(() => import('@/screens/booking/DroperReservationDetail')),
  ReservationStepMain: lazy(() => import('@/screens/booking/ReservationStepMain')),
  ReservationSelectDate: lazy(() => import('@/screens/booking/ReservationSelectDate')),
  ReservationSelectTeacher: lazy(() => import('@/screens/booking/ReservationSelectTeacher')),
  ReservationSelectChildren: lazy(() => import('@/screens/booking/ReservationSelectChildren')),
  ReservationStepLast: lazy(() => import('@/screens/booking/ReservationStepLast')),
  ClassRegister: lazy(() => import('@/screens/booking/ClassRegister')),
  SearchDroperClassFilter: lazy(() => import('@/screens/booking/SearchDroperClassFilter')),
  ClassCurriculumListPopup: lazy(() => import('@/screens/booking/ClassCurriculumListPopup')),
  EmptyTeacherPopup: lazy(() => import('@/screens/booking/EmptyTeacherPopup')),
} satisfies Screens;
