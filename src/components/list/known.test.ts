import { queryClient } from '@/api/queryClient';

import { known } from './known';

type Entry = { no: number; name: string };

test('finds what any loaded list with one of the names has brought', () => {
  const page = (...list: Entry[]) => ({ list, isLastPage: true });
  queryClient.setQueryData(['Shops', 1], { pages: [page({ no: 1, name: 'one' }), page({ no: 2, name: 'two' })] });
  queryClient.setQueryData(['Places'], [{ no: 3, name: 'three' }]);
  queryClient.setQueryData(['Nested'], { pages: [{ count: 1, pagelist: page({ no: 4, name: 'four' }) }] });
  const find = (no: number, ...names: string[]) => known<Entry>(names, (entry) => entry.no === no)?.name;
  expect([find(2, 'Shops'), find(3, 'Shops', 'Places'), find(4, 'Nested'), find(3, 'Shops')]).toEqual([
    'two',
    'three',
    'four',
    undefined,
  ]);
  queryClient.clear();
});
