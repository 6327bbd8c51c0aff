import { hashKey, type QueryKey } from '@tanstack/react-query';

import { queryClient } from '@/api/queryClient';

/** For this many milliseconds, a prefetched list isn't loaded again when its screen opens. */
const FRESH_TIME = 3000;
const prefetchedAt = new Map<string, number>();

type List = { queryKey: QueryKey; load: (pageNum: number) => Promise<unknown> };

/** Loads the first page of a list while the screen that will show it is still rendering. */
export function prefetchList({ queryKey, load }: List) {
  prefetchedAt.set(hashKey(queryKey), Date.now());
  void queryClient.prefetchInfiniteQuery({
    queryKey,
    queryFn: () => load(1),
    initialPageParam: 1,
    getNextPageParam: () => undefined,
  });
}

export const isPrefetched = ({ queryHash }: { queryHash: string }) =>
  Date.now() - (prefetchedAt.get(queryHash) ?? 0) < FRESH_TIME;
