import { renderHook } from '@testing-library/react-native';

import { useGuardedPress } from './useGuardedPress';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('the first press acts at once, further ones only after a second of quiet, always with the latest state', () => {
  const said: string[] = [];
  const { result, rerender } = renderHook(({ state }: { state: string }) => useGuardedPress(() => said.push(state)), {
    initialProps: { state: 'a' },
  });
  const first = result.current;
  first();
  rerender({ state: 'b' });
  for (let i = 0; i < 3; i++) {
    jest.advanceTimersByTime(900);
    result.current();
  }
  expect(said).toEqual(['a']);
  jest.advanceTimersByTime(1000);
  first();
  expect(said).toEqual(['a', 'b']);
});

test('while the request of a press is running, further presses are ignored', async () => {
  const answers: ((failure?: Error) => void)[] = [];
  const ask = () =>
    new Promise<void>((resolve, reject) => {
      answers.push((failure) => (failure ? reject(failure) : resolve()));
    }).catch(() => undefined);
  const { result } = renderHook(() => useGuardedPress(ask));
  const pressLater = () => {
    jest.advanceTimersByTime(5000);
    result.current();
    return answers.length;
  };
  expect([pressLater(), pressLater(), pressLater()]).toEqual([1, 1, 1]);
  answers[0]!();
  await jest.advanceTimersByTimeAsync(0);
  expect([pressLater(), pressLater()]).toEqual([2, 2]);
  answers[1]!(new Error('refused'));
  await jest.advanceTimersByTimeAsync(0);
  expect(pressLater()).toBe(3);
});
