import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const help = {
  Notice: lazy(() => import('@/screens/help/Notice')),
  OneOnOneQuestionHistory: lazy(() => import('@/screens/help/OneOnOneQuestionHistory')),
  TeacherQuestion: lazy(() => import('@/screens/help/TeacherQuestion')),
  Introduction: lazy(() => import('@/screens/help/Introduction')),
  PartnerShip: lazy(() => import('@/screens/help/PartnerShip')),
  OpenSourceLicenses: lazy(() => import('@/screens/help/OpenSourceLicenses')),
  CompanyInfo: lazy(() => import('@/screens/help/CompanyInfo')),
  CustomerService: lazy(() => import('@/screens/help/CustomerService')),
  SelectQuestionTeacher: lazy(() => import('@/screens/help/SelectQuestionTeacher')),
  NoticeDetail: lazy(() => import('@/screens/help/NoticeDetail')),
} satisfies Screens;
