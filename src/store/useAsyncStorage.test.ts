import { act, renderHook, waitFor } from '@testing-library/react-native';

import * as storage from '@/platform/storage';

import useAsyncStorage from './useAsyncStorage';

const KEY = '@latestShopProductSearch';
const mount = () => renderHook(() => useAsyncStorage<string[] | null>(KEY, []));
const settled = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve, 20))));

afterEach(async () => {
  jest.restoreAllMocks();
  await storage.removeItem(KEY);
});

test.each([
  ['nothing', null, [], '[]'],
  ['a list', '["블록"]', ['블록'], '["블록"]'],
  ['null', 'null', null, 'null'],
])('returns what is stored: %s', async (_, text, held, left) => {
  if (text) await storage.setItem(KEY, text);
  const { result } = mount();
  await settled();
  expect(result.current[0]).toEqual(held);
  expect(await storage.getItem(KEY)).toBe(left);
});

test('a text that cannot be read stays until a value is set', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await storage.setItem(KEY, '["블록');
  const { result } = mount();
  await settled();
  expect([result.current[0], await storage.getItem(KEY), warn.mock.calls.length]).toEqual([[], '["블록', 1]);
  act(() => result.current[1](['퍼즐']));
  await waitFor(async () => expect(await storage.getItem(KEY)).toBe('["퍼즐"]'));
});

test('a value set before the first read has ended stays, also when it equals the initial one', async () => {
  await storage.setItem(KEY, '["블록"]');
  const { result } = mount();
  const initial = result.current[0];
  act(() => result.current[1](initial));
  await settled();
  expect([result.current[0], await storage.getItem(KEY)]).toEqual([[], '[]']);
});

test('a new value reaches every screen that uses the key and is stored once', async () => {
  const first = mount();
  const second = mount();
  await settled();
  const write = jest.spyOn(storage, 'setItem');
  act(() => {
    first.result.current[1]((held) => [...(held ?? []), '블록']);
    first.result.current[1]((held) => [...(held ?? []), '퍼즐']);
  });
  expect([first.result.current[0], second.result.current[0]]).toEqual([
    ['블록', '퍼즐'],
    ['블록', '퍼즐'],
  ]);
  act(() => second.result.current[1]((held) => held));
  expect(write).toHaveBeenCalledTimes(2);
  expect(await storage.getItem(KEY)).toBe('["블록","퍼즐"]');
});
