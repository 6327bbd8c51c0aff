import { lazy } from '@/components/navigators/lazy';

export const UserInfoManagement = lazy(() => import('@/screens/accounts/UserInfoManagement'));
export const ChangeNickName = lazy(() => import('@/screens/accounts/ChangeNickName'));
export const ChangePhoneNumber = lazy(() => import('@/screens/accounts/ChangePhoneNumber'));
export const ChangePassword = lazy(() => import('@/screens/accounts/ChangePassword'));
export const SettingApp = lazy(() => import('@/screens/accounts/SettingApp'));
export const Alarm = lazy(() => import('@/screens/accounts/Alarm'));
export const Withdrawal = lazy(() => import('@/screens/accounts/Withdrawal'));
export const ManageBlockUser = lazy(() => import('@/screens/accounts/ManageBlockUser'));
export const RecommendCodeSave = lazy(() => import('@/screens/accounts/RecommendCodeSave'));
export const ChangeBirthDay = lazy(() => import('@/screens/accounts/ChangeBirthDay'));
export const MemberShipGuide = lazy(() => import('@/screens/accounts/MemberShipGuide'));
