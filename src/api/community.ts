import ApiClient from './client';
import type { CommonCode } from './types';

export const getCommunityCategories = async () =>
  (await ApiClient.common.get<{ body: CommonCode[] }>('/v1/bbs/ctgry')).data.body;
