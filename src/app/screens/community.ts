import { lazy } from '@/components/lazy';

import { NotReady } from '../NotReady';

export const Community = lazy(() => import('@/screens/community/Community'));
export const ClassCommunity = lazy(() => import('@/screens/community/ClassCommunity'));
export const CommunityArticleDetail = lazy(() => import('@/screens/community/CommunityArticleDetail'));
export const CommunityArticleWrite = NotReady;
export const CommunityWriteFind = NotReady;
