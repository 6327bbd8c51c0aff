import { queryOptions } from '@tanstack/react-query';

import { CommonCodeGroups } from '@/base/constants';

import { getCommonCodeList } from './common';
import { getCommunityCategories } from './community';

/** A group of common codes: choices and settings that are the same for everybody, so they are loaded only once. */
export const commonCodes = (group: string) =>
  queryOptions({
    queryKey: ['CommonCode', group],
    queryFn: async () => {
      const isOfCommunity = group === CommonCodeGroups.COMMUNITY_CTGRY;
      const codes = await (isOfCommunity ? getCommunityCategories() : getCommonCodeList(group));
      if (!Array.isArray(codes)) throw new Error('코드 정보를 받지 못했습니다.');
      return codes;
    },
    staleTime: Infinity,
    gcTime: Infinity,
  });
