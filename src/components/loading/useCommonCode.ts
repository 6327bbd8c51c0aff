import { useQuery } from '@tanstack/react-query';

import { commonCodes } from '@/api/commonCodes';
import { untilAnswered } from '@/api/queryClient';

/** The held codes of a group; loads them on request, always or only when there are none yet. */
export default function useCommonCode(group: string, reload = false, loadIfMissing = false) {
  return useQuery({
    ...commonCodes(group),
    enabled: reload || loadIfMissing,
    staleTime: reload ? 0 : Infinity,
    refetchOnWindowFocus: false,
    refetchInterval: untilAnswered,
  }).data;
}
