import { lazy } from '@/components/navigators/lazy';

export const Location = lazy(() => import('@/screens/finder/Location'));
export const FindYelu = lazy(() => import('@/screens/finder/FindYelu'));
export const SearchLocation = lazy(() => import('@/screens/finder/SearchLocation'));
export const LocationList = lazy(() => import('@/screens/finder/LocationListWrapper'));
export const LocationDetail = lazy(() => import('@/screens/finder/ClassPlaceDetail'));
export const InstructorDetail = lazy(() => import('@/screens/finder/InstructorDetail'));
export const AccountCategoryDetail = lazy(() => import('@/screens/finder/CategoryDetail'));
export const AddressManagement = lazy(() => import('@/screens/finder/AddressManagement'));
export const AddressRegisterNModify = lazy(() => import('@/screens/finder/AddressRegisterNModify'));
export const PostCodeModal = lazy(() => import('@/screens/finder/PostCodeModal'));
