import { useQuery } from '@tanstack/react-query';

import { getCommonCommunityCategory } from '@/api/community';
import type { CommonCode } from '@/api/types';
import { CommonCodeGroups } from '@/base/constants';
import { getCommonCodes } from '@/store/common';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import useCommonCode from '@/store/useCommonCode';

import { CommunityType, type Board } from './boards';

/** What members may write on a board, and a way to ask for it again. */
export function useWritableCategories({ type }: Board): { categories: CommonCode[]; reload: () => void } {
  const groupCode = CommonCodeGroups.BBS_CTGRY;
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const parents = useQuery({
    queryKey: ['common/communityCategory'],
    queryFn: () => getCommonCommunityCategory({ groupCode }),
    enabled: isLogin && type === CommunityType.Common,
  });
  const dispatch = useAppDispatch();
  const inClass = useCommonCode(CommonCodeGroups.BBS_U_TY, false, type === CommunityType.Class);
  const boards = {
    Common: { categories: parents.data ?? [], reload: () => void parents.refetch() },
    Class: { categories: inClass ?? [], reload: () => void dispatch(getCommonCodes(CommonCodeGroups.BBS_U_TY)) },
  };
  return boards[type];
}
