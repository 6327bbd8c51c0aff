import { lazy } from '@/components/navigators/lazy';

export const Community = lazy(() => import('@/screens/community/Community'));
export const ClassCommunity = lazy(() => import('@/screens/community/ClassCommunity'));
export const CommunityArticleDetail = lazy(() => import('@/screens/community/CommunityArticleDetail'));
export const CommunityArticleWrite = lazy(() => import('@/screens/community/CommunityArticleWrite'));
export const CommunityWriteFind = lazy(() => import('@/screens/community/CommunityWriteFindStack'));
