import { useQuery } from '@tanstack/react-query';

import { getCommonCommunityCategory } from '@/api/community';
import { retryUntilLoaded } from '@/api/queryClient';
import { CommonCodeGroups } from '@/base/constants';
import useCommonCode from '@/components/loading/useCommonCode';

import { CommunityType, type Board } from './boards';

/** The categories in which members may write on a board. */
export function useWritableCategories({ type }: Board) {
  const isOfClass = type === CommunityType.Class;
  const parents = useQuery({
    queryKey: ['common/communityCategory'],
    queryFn: () => getCommonCommunityCategory({ groupCode: CommonCodeGroups.BBS_CTGRY }),
    enabled: !isOfClass,
    refetchInterval: retryUntilLoaded,
  });
  const inClass = useCommonCode(CommonCodeGroups.BBS_U_TY, false, isOfClass);
  return (isOfClass ? inClass : parents.data) ?? [];
}
