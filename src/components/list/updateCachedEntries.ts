import type { InfiniteData } from '@tanstack/react-query';

import type { QueryName } from '@/api/queries';
import { queryClient } from '@/api/queryClient';
import type { PagedList } from '@/api/types';

/**
 * Changes entries in the cached lists with these names, from which a row renders again when it scrolls back into view.
 * It works for lists whose responses are plain pages, with nothing around them.
 */
export function updateCachedEntries<Entry extends object>(
  names: readonly QueryName[],
  matches: (entry: Entry) => boolean,
  values: Partial<Entry>,
) {
  type Pages = InfiniteData<PagedList<Entry>>;
  const fields = Object.entries(values) as [keyof Entry, unknown][];
  const hasToChange = (entry: Entry) => matches(entry) && fields.some(([name, value]) => entry[name] !== value);
  queryClient.setQueriesData<Pages>(
    {
      // A list without such an entry would render again for nothing.
      predicate: ({ queryKey: [name], state }) =>
        names.includes(name) && !!(state.data as Pages | undefined)?.pages.some((page) => page.list.some(hasToChange)),
    },
    (data) =>
      data && {
        ...data,
        pages: data.pages.map((page) =>
          page.list.some(hasToChange)
            ? { ...page, list: page.list.map((entry) => (hasToChange(entry) ? { ...entry, ...values } : entry)) }
            : page,
        ),
      },
  );
}
