import type { QueryName } from '@/api/queries';
import { queryClient } from '@/api/queryClient';

import { findCached } from './findCached';

type Entry = { no: number; name: string };

test('finds a record in any cached list with one of the names', () => {
  const page = (...list: Entry[]) => ({ list, isLastPage: true });
  queryClient.setQueryData(['EvenList', 1], { pages: [page({ no: 1, name: 'one' }), page({ no: 2, name: 'two' })] });
  queryClient.setQueryData(['DroperList'], [{ no: 3, name: 'three' }]);
  queryClient.setQueryData(['AlarmList'], { pages: [{ count: 1, pagelist: page({ no: 4, name: 'four' }) }] });
  const find = (no: number, ...names: QueryName[]) => findCached<Entry>(names, (entry) => entry.no === no)?.name;
  expect([find(2, 'EvenList'), find(3, 'EvenList', 'DroperList'), find(4, 'AlarmList'), find(3, 'EvenList')]).toEqual([
    'two',
    'three',
    'four',
    undefined,
  ]);
  queryClient.clear();
});
