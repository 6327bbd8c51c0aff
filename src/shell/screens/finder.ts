import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const finder = {
  Location: lazy(() => import('@/screens/finder/Location')),
  FindYelu: lazy(() => import('@/screens/finder/FindYelu')),
  SearchLocation: lazy(() => import('@/screens/finder/SearchLocation')),
  LocationList: lazy(() => import('@/screens/finder/LocationListWrapper')),
  LocationDetail: lazy(() => import('@/screens/finder/ClassPlaceDetail')),
  InstructorDetail: lazy(() => import('@/screens/finder/InstructorDetail')),
  AccountCategoryDetail: lazy(() => import('@/screens/finder/CategoryDetail')),
  AddressManagement: lazy(() => import('@/screens/finder/AddressManagement')),
  AddressRegisterNModify: lazy(() => import('@/screens/finder/AddressRegisterNModify')),
  PostCodeModal: lazy(() => import('@/screens/finder/PostCodeModal')),
} satisfies Screens;
