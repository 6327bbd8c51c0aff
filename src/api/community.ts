import { get } from './call';
import type { CommonCode } from './types';

export const getCommunityCategories = () => get<CommonCode[]>('/v1/bbs/ctgry');
