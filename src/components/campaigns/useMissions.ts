import { useQuery } from '@tanstack/react-query';

import { getUserMission } from '@/api/mypage';
import type { Flag } from '@/api/types';
import { useIsMember } from '@/components/members/forMembers';

import { MissionQueryKey, withIcons } from './MissionIcons';

/** The member's missions, sorted by the server as `sortAt` says. Screens reload them when they come into view. */
export function useMissions(sortAt: Flag) {
  return useQuery({
    queryKey: [MissionQueryKey, sortAt],
    queryFn: async () => withIcons(await getUserMission(sortAt)),
    enabled: useIsMember(),
    refetchOnMount: false,
  });
}
