import type { QueryName } from '@/api/queries';
import { queryClient } from '@/api/queryClient';

/** The records in a response, however its pages are nested. */
function* recordsIn(answer: unknown, depth = 4): Generator<unknown> {
  if (Array.isArray(answer)) for (const part of answer) yield* isPage(part) ? recordsIn(part, depth - 1) : [part];
  else if (depth && typeof answer === 'object' && answer !== null)
    for (const part of Object.values(answer)) yield* recordsIn(part, depth - 1);
}
const isPage = (part: unknown) => typeof part === 'object' && part !== null && ('list' in part || 'pagelist' in part);

/** Finds a record in the cached lists, so that its page has something to show while it loads. */
export function findCached<Entry extends object>(lists: readonly QueryName[], matches: (entry: Entry) => boolean) {
  for (const query of queryClient.getQueryCache().getAll()) {
    if (!lists.includes(query.queryKey[0])) continue;
    for (const record of recordsIn(query.state.data)) {
      if (typeof record === 'object' && record !== null && matches(record as Entry)) return record as Entry;
    }
  }
  return undefined;
}
