import { useQuery } from '@tanstack/react-query';

import { commonCodes } from '@/api/commonCodes';
import { retryUntilLoaded } from '@/api/queryClient';

/** The cached codes of a group. `reload` requests them again, `loadIfMissing` only when none are cached. */
export default function useCommonCode(group: string, reload = false, loadIfMissing = false) {
  return useQuery({
    ...commonCodes(group),
    enabled: reload || loadIfMissing,
    staleTime: reload ? 0 : Infinity,
    refetchOnWindowFocus: false,
    refetchInterval: retryUntilLoaded,
  }).data;
}
