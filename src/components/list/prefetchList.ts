import { hashKey, type QueryKey } from '@tanstack/react-query';

import { queryClient } from '@/api/queryClient';

/** For so long what was asked for ahead is as good as asked for now. */
const FRESH = 3000;
const asked = new Map<string, number>();

type List = { queryKey: QueryKey; load: (pageNum: number) => Promise<unknown> };

/** Asks for the first page of a list while the screen that will show it is still being drawn. */
export function prefetchList({ queryKey, load }: List) {
  asked.set(hashKey(queryKey), Date.now());
  void queryClient.prefetchInfiniteQuery({
    queryKey,
    queryFn: () => load(1),
    initialPageParam: 1,
    getNextPageParam: () => undefined,
  });
}

export const isPrefetched = ({ queryHash }: { queryHash: string }) => Date.now() - (asked.get(queryHash) ?? 0) < FRESH;
