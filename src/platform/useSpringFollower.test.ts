import { renderHook } from '@testing-library/react-native';

import { useSharedValue } from './browserAnimation/values';
import { useSpringFollower } from './useSpringFollower.web';

test('a box swings after its target, and stays within its bounds', async () => {
  jest.useFakeTimers();
  const { result, unmount } = await renderHook(() => {
    const target = useSharedValue(0);
    return { target, box: useSpringFollower(target, 100, { damping: 20, stiffness: 40 }) };
  });
  const { target, box } = result.current;
  target.set(500);
  await jest.advanceTimersByTimeAsync(300);
  const early = box.get();
  expect(early).toBeGreaterThan(0);
  expect(early).toBeLessThan(100);
  target.set(80);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(box.get()).toBe(80);
  expect(jest.getTimerCount()).toBe(0);
  await unmount();
  jest.useRealTimers();
});
