import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const accounts = {
  UserInfoManagement: lazy(() => import('@/screens/accounts/UserInfoManagement')),
  ChangeNickName: lazy(() => import('@/screens/accounts/ChangeNickName')),
  ChangePhoneNumber: lazy(() => import('@/screens/accounts/ChangePhoneNumber')),
  ChangePassword: lazy(() => import('@/screens/accounts/ChangePassword')),
  SettingApp: lazy(() => import('@/screens/accounts/SettingApp')),
  Alarm: lazy(() => import('@/screens/accounts/Alarm')),
  Withdrawal: lazy(() => import('@/screens/accounts/Withdrawal')),
  ManageBlockUser: lazy(() => import('@/screens/accounts/ManageBlockUser')),
  RecommendCodeSave: lazy(() => import('@/screens/accounts/RecommendCodeSave')),
  ChangeBirthDay: lazy(() => import('@/screens/accounts/ChangeBirthDay')),
  MemberShipGuide: lazy(() => import('@/screens/accounts/MemberShipGuide')),
} satisfies Screens;
