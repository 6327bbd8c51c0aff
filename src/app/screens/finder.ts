import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const Location = lazy(() => import('@/screens/finder/Location'));
export const FindYelu = NotReady;
export const SearchLocation = NotReady;
export const LocationList = NotReady;
export const LocationDetail = lazy(() => import('@/screens/finder/ClassPlaceDetail'));
export const InstructorDetail = lazy(() => import('@/screens/finder/InstructorDetail'));
export const AccountCategoryDetail = lazy(() => import('@/screens/finder/CategoryDetail'));
export const AddressManagement = lazy(() => import('@/screens/finder/AddressManagement'));
export const AddressRegisterNModify = lazy(() => import('@/screens/finder/AddressRegisterNModify'));
export const PostCodeModal = lazy(() => import('@/screens/finder/PostCodeModal'));
