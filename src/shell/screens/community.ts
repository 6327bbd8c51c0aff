import { lazy } from '@/components/navigators/lazy';

import type { Screens } from './Screens';

export const community = {
  Community: lazy(() => import('@/screens/community/Community')),
  ClassCommunity: lazy(() => import('@/screens/community/ClassCommunity')),
  CommunityArticleDetail: lazy(() => import('@/screens/community/CommunityArticleDetail')),
  CommunityArticleWrite: lazy(() => import('@/screens/community/CommunityArticleWrite')),
  CommunityWriteFind: lazy(() => import('@/screens/community/CommunityWriteFindStack')),
} satisfies Screens;
