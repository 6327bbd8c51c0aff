import type { InfiniteData } from '@tanstack/react-query';

import type { QueryName } from '@/api/queries';
import { queryClient } from '@/api/queryClient';
import type { PagedList } from '@/api/types';

/**
 * Changes entries of the loaded lists with these names: a row that scrolls away and back is drawn from them. The pages
 * are what the server sent, without anything around them.
 */
export function changeEntries<Entry extends object>(
  names: readonly QueryName[],
  isMeant: (entry: Entry) => boolean,
  values: Partial<Entry>,
) {
  type Pages = InfiniteData<PagedList<Entry>>;
  const members = Object.entries(values) as [keyof Entry, unknown][];
  const changes = (entry: Entry) => isMeant(entry) && members.some(([name, value]) => entry[name] !== value);
  queryClient.setQueriesData<Pages>(
    {
      // Any other list would be drawn anew for nothing.
      predicate: ({ queryKey: [name], state }) =>
        names.includes(name) && !!(state.data as Pages | undefined)?.pages.some((page) => page.list.some(changes)),
    },
    (data) =>
      data && {
        ...data,
        pages: data.pages.map((page) =>
          page.list.some(changes)
            ? { ...page, list: page.list.map((entry) => (changes(entry) ? { ...entry, ...values } : entry)) }
            : page,
        ),
      },
  );
}
