import type { QueryName } from '@/api/queries';
import { queryClient } from '@/api/queryClient';

/** The records of an answer, however its pages are nested. */
function* recordsIn(answer: unknown, depth = 4): Generator<unknown> {
  if (Array.isArray(answer)) for (const part of answer) yield* isPage(part) ? recordsIn(part, depth - 1) : [part];
  else if (depth && typeof answer === 'object' && answer !== null)
    for (const part of Object.values(answer)) yield* recordsIn(part, depth - 1);
}
const isPage = (part: unknown) => typeof part === 'object' && part !== null && ('list' in part || 'pagelist' in part);

/** What a list has brought of a record, for the page that is still loading it. */
export function findCached<Entry extends object>(lists: readonly QueryName[], isMeant: (entry: Entry) => boolean) {
  for (const query of queryClient.getQueryCache().getAll()) {
    if (!lists.includes(query.queryKey[0])) continue;
    for (const record of recordsIn(query.state.data)) {
      if (typeof record === 'object' && record !== null && isMeant(record as Entry)) return record as Entry;
    }
  }
  return undefined;
}
