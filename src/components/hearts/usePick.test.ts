import { act, renderHook } from '@testing-library/react-native';

import { picksSent, usePick } from './usePick';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const article = { liked: false, likes: 7 };
let number = 0;

function mount(send: (picked: boolean) => Promise<unknown>) {
  const onRefused = jest.fn();
  const id = `W${++number}`;
  const mounted = renderHook(
    ({ record }: { record: typeof article }) =>
      usePick({ id, record, picked: record.liked, count: record.likes, window: 1500, send, onRefused }),
    { initialProps: { record: article } },
  );
  const tap = () => act(async () => mounted.result.current.toggle());
  const shown = () => [mounted.result.current.picked, mounted.result.current.count];
  return { ...mounted, tap, shown, onRefused };
}

test('every tap counts at once; the first is sent at once and the last later, even if the row is gone', async () => {
  const send = jest.fn().mockResolvedValue(undefined);
  const { tap, shown, unmount } = mount(send);
  await tap();
  expect(shown()).toEqual([true, 8]);
  await tap();
  expect(shown()).toEqual([false, 7]);
  await tap();
  await tap();
  unmount();
  expect(send.mock.calls).toEqual([[true]]);
  await jest.advanceTimersByTimeAsync(1499);
  expect(send).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(send.mock.calls).toEqual([[true], [false]]);
});

test('a refused like changes back with its number; a new record replaces both', async () => {
  const { tap, shown, onRefused, rerender } = mount(() => Promise.reject(new Error()));
  await tap();
  expect(shown()).toEqual([false, 7]);
  expect(onRefused.mock.calls).toEqual([[false, new Error()]]);
  rerender({ record: { liked: true, likes: 12 } });
  expect(shown()).toEqual([true, 12]);
});

test('a record requested before a tap changes nothing, however late; one that comes much later does', async () => {
  const { tap, shown, rerender } = mount(jest.fn().mockResolvedValue(undefined));
  await tap();
  await tap();
  rerender({ record: { liked: true, likes: 12 } }); // contains only the first tap
  expect(shown()).toEqual([false, 11]);
  await jest.advanceTimersByTimeAsync(10_000);
  rerender({ record: { liked: true, likes: 12 } });
  expect(shown()).toEqual([false, 11]);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(shown()).toEqual([false, 11]);
  rerender({ record: { liked: true, likes: 13 } });
  expect(shown()).toEqual([true, 13]);
});

test('a list can wait until the server has answered for the last of quick taps', async () => {
  const { tap } = mount(jest.fn().mockResolvedValue(undefined));
  await tap();
  await picksSent();
  await tap();
  const load = jest.fn();
  void picksSent().then(load);
  await jest.advanceTimersByTimeAsync(1499);
  expect(load).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(load).toHaveBeenCalled();
});
