import {
  hashKey,
  keepPreviousData,
  useInfiniteQuery,
  useQueryClient,
  type QueryKey,
  type QueryState,
  type RefetchOptions,
} from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import type { Id, PagedList } from '@/api/types';
import { useRefreshing } from '@/components/loading/useRefreshing';

import { isPrefetched } from './prefetchList';

type PagedQueryOptions<Body, Entry> = {
  queryKey: QueryKey;
  /** Gets a page, from 1 on. */
  load: (pageNum: number) => Promise<Body>;
  /** Where the page stands in the answer. */
  pageOf: (body: Body) => PagedList<Entry>;
  /** Tells entries apart: one that moved on to the next page meanwhile is shown once. */
  keyOf: (entry: Entry) => Id;
  /** Leaves entries out that the list doesn't show. */
  shows?: (entry: Entry) => boolean;
  enabled?: boolean;
  /** Shows the last entries until those of another key are there. */
  keepsEntries?: boolean;
  gcTime?: number;
};

/** Asked for twice, a page is loaded once. */
const runOn = { cancelRefetch: false };

/** How long a next page may take until the list says that it loads. */
const LATE = 300;

/**
 * Whether a list is loading its next page, and since when the parent may wonder. Most pages come sooner than that, and
 * drawing the list for the beginning and the end of each would make a scroll stumble.
 */
function useIsLate(name: string) {
  const cache = useQueryClient().getQueryCache();
  const [late, setLate] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const rest = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    const follow = () => {
      const state = cache.get(name)?.state;
      if (state && isLoadingOn(state)) timer = timer ?? setTimeout(() => setLate(true), LATE);
      else {
        rest();
        setLate(false);
      }
    };
    follow();
    const end = cache.subscribe(({ query }) => query.queryHash === name && follow());
    return () => {
      rest();
      end();
    };
  }, [cache, name]);
  return late;
}

const isLoadingOn = ({ fetchStatus, fetchMeta }: QueryState) => fetchStatus === 'fetching' && !!fetchMeta?.fetchMore;

/** What `PagedList` shows. A list that comes whole has no further pages; one that never changes can't be reloaded. */
export type ListSource<Entry> = {
  entries: Entry[];
  keyOf: (entry: Entry) => Id;
  /** Names the order, the filter or the search: when it changes, the list starts at its top. */
  name?: string;
  /** Nothing to show yet. */
  isLoading?: boolean;
  /** Why the latest load failed; entries loaded before stay. */
  error?: unknown;
  isLoadingMore?: boolean;
  loadMore?: () => void;
  /** Loads everything again, with the mark of a pull. */
  refresh?: () => void;
  refreshing?: boolean;
};

export type PagedQuery<Entry, Body = unknown> = Required<ListSource<Entry>> & {
  /** The latest answer, for what stands beside its page. */
  latest: Body | undefined;
  hasMore: boolean;
  /** Loads all pages again, without the mark of a pull. */
  refetch: (options?: RefetchOptions) => Promise<unknown>;
};

/** A list of the server that comes page by page. `PagedList` shows it. */
export function usePagedQuery<Body, Entry>({
  queryKey,
  load,
  pageOf,
  keyOf,
  shows,
  keepsEntries = false,
  ...options
}: PagedQueryOptions<Body, Entry>): PagedQuery<Entry, Body> {
  const name = hashKey(queryKey);
  const cache = useQueryClient().getQueryCache();
  const { data, hasNextPage, error, fetchNextPage, refetch, ...query } = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: 1,
    getNextPageParam: (body) => {
      const { isLastPage, pageNum } = pageOf(body);
      return isLastPage ? undefined : pageNum + 1;
    },
    placeholderData: keepsEntries ? keepPreviousData : undefined,
    refetchOnMount: (query) => !isPrefetched(query),
    notifyOnChangeProps: ['data', 'hasNextPage', 'error', 'isLoading', 'dataUpdatedAt', 'errorUpdatedAt'],
    ...options,
  });

  const entries: Entry[] = [];
  const seen = new Set<string>();
  let grown = true;
  let received = 0;
  for (const body of data?.pages ?? []) {
    const { list } = pageOf(body);
    const before = entries.length;
    for (const entry of list) {
      const key = String(keyOf(entry));
      if (seen.has(key) || (shows && !shows(entry))) continue;
      seen.add(key);
      entries.push(entry);
    }
    grown = entries.length > before;
    received = list.length;
  }

  const wanted = useRef(false);
  /** A page that adds nothing to see never brings the list to its end, which would ask for the next. */
  const goesOn = !grown && received > 0 && !error && hasNextPage;
  /** Changes with every answer, also with an unchanged one. */
  const settledAt = Math.max(query.dataUpdatedAt, query.errorUpdatedAt);
  useEffect(() => {
    if (cache.get(name)?.state.fetchStatus === 'fetching' || !hasNextPage || !(goesOn || wanted.current)) return;
    wanted.current = false;
    void fetchNextPage(runOn);
  }, [cache, name, data, settledAt, hasNextPage, goesOn, fetchNextPage]);

  // What a guest may not ask for isn't loaded by a pull or an event either.
  const reload = async (how?: RefetchOptions) => (options.enabled === false ? undefined : refetch(how));
  const { refreshing, onRefresh } = useRefreshing(reload);
  return {
    entries,
    keyOf,
    name,
    latest: data?.pages.at(-1),
    isLoading: query.isLoading || (entries.length === 0 && goesOn),
    error,
    hasMore: hasNextPage || query.isLoading,
    isLoadingMore: useIsLate(name),
    loadMore: () => {
      const state = cache.get(name)?.state;
      // The next page, once it is there, says for itself whether another is wanted.
      if (state?.fetchStatus === 'fetching') wanted.current = wanted.current || !isLoadingOn(state);
      else if (hasNextPage) void fetchNextPage(runOn);
    },
    refresh: onRefresh,
    refreshing,
    refetch: reload,
  };
}
