import { lazy } from '@/components/navigators/lazy';

export const Notice = lazy(() => import('@/screens/help/Notice'));
export const OneOnOneQuestionHistory = lazy(() => import('@/screens/help/OneOnOneQuestionHistory'));
export const TeacherQuestion = lazy(() => import('@/screens/help/TeacherQuestion'));
export const Introduction = lazy(() => import('@/screens/help/Introduction'));
export const PartnerShip = lazy(() => import('@/screens/help/PartnerShip'));
export const OpenSourceLicenses = lazy(() => import('@/screens/help/OpenSourceLicenses'));
export const CompanyInfo = lazy(() => import('@/screens/help/CompanyInfo'));
export const CustomerService = lazy(() => import('@/screens/help/CustomerService'));
export const SelectQuestionTeacher = lazy(() => import('@/screens/help/SelectQuestionTeacher'));
export const NoticeDetail = lazy(() => import('@/screens/help/NoticeDetail'));
