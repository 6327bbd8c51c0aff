import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/api/queryClient';

import { prefetchList } from './prefetchList';
import { usePagedQuery } from './usePagedQuery';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
afterEach(() => queryClient.clear());

test('a prefetched list is there at once and not loaded twice; opened much later, it is loaded again', async () => {
  let answers = 0;
  const load = async () => ({ list: [++answers], pageNum: 1, isLastPage: true });
  const list = { queryKey: ['AlarmList'] as const, load };
  const open = () => renderHook(() => usePagedQuery({ ...list, pageOf: (page) => page, keyOf: Number }), { wrapper });

  prefetchList(list);
  await waitFor(() => expect(answers).toBe(1));
  const first = open();
  expect(first.result.current.entries).toEqual([1]);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(answers).toBe(1);
  first.unmount();

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  const later = open();
  await waitFor(() => expect(later.result.current.entries).toEqual([2]));
  now.mockRestore();
});
