import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/api/queryClient';
import { store } from '@/store/store';
import { logout } from '@/store/user';

import '../../../backend/testing';

import useCommonCode from './useCommonCode';

const control = (name: string, body: object = {}) =>
  fetch(`http://localhost/control/${name}`, { method: 'POST', body: JSON.stringify(body) });
const requests = async () => ((await (await fetch('http://localhost/control/log')).json()) as unknown[]).length;
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const mount = (reload?: boolean, loadIfMissing?: boolean) =>
  renderHook(() => useCommonCode('BBS_REPORT', reload, loadIfMissing), { wrapper }).result;

beforeEach(() => control('reset'));
afterEach(() => queryClient.clear());

test('codes load only when asked for, stay in the cache, and survive a failed reload and a sign-out', async () => {
  expect(mount().current).toBeUndefined();
  expect(await requests()).toBe(0);

  const codes = mount(false, true);
  await waitFor(() => expect(codes.current?.length).toBeGreaterThan(0));
  const cached = codes.current;
  expect(mount(false, true).current).toBe(cached);
  expect(await requests()).toBe(1);

  await control('next', { path: '/v1/common/comm/code', status: 400 });
  expect(mount(true).current).toBe(cached);
  await waitFor(async () => expect(await requests()).toBe(2));
  await act(() => store.dispatch(logout()));
  expect(mount().current).toBe(cached);
});

test('codes that failed to load are requested again while the screen is open', async () => {
  await control('next', { path: '/v1/common/comm/code', status: 400 });
  const codes = mount(true);
  await waitFor(() => expect(codes.current?.length).toBeGreaterThan(0));
});
