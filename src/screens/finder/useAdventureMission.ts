import { useEffect } from 'react';

import { setUserMission } from '@/api/mypage';
import type { Id } from '@/api/types';
import { CommonCodeGroups, MissionType } from '@/base/constants';
import useCommonCode from '@/components/loading/useCommonCode';
import { useIsMember } from '@/components/members/forMembers';

/** A member completes a mission by opening the featured place. */
export function useAdventureMission(bcncNo: Id | undefined) {
  const isLogin = useIsMember();
  const featured = useCommonCode(CommonCodeGroups.APP_MV_ADVEN, true)?.[0]?.codeId;
  const isDone = isLogin && Boolean(bcncNo) && String(bcncNo) === featured;
  useEffect(() => {
    if (isDone) setUserMission(MissionType.MISN05).catch(() => undefined);
  }, [isDone]);
}
