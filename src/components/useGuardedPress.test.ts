import { renderHook } from '@testing-library/react-native';

import { useGuardedPress } from './useGuardedPress';

test('the first press acts, further ones only after a second of quiet, always with the latest state', () => {
  jest.useFakeTimers();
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
  jest.useRealTimers();
});
