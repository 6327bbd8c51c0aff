import { renderHook } from '@testing-library/react-native';

import {
  autorun,
  Easing,
  interpolate,
  interpolateColor,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
  type SharedValue,
} from './values';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shared = <Value>(initial: Value) => renderHook(() => useSharedValue(initial)).result.current;

/** Records a value at the start and after each change. */
function watch(value: SharedValue<number>) {
  const seen: number[] = [];
  return { seen, stop: autorun(() => void seen.push(Math.round(value.get()))) };
}

test('a value moves to its end in the given time and reports that it has arrived', async () => {
  const value = shared(0);
  const { seen } = watch(value);
  const ended = jest.fn();
  value.set(withTiming(100, { duration: 200, easing: Easing.linear }, ended));
  await jest.advanceTimersByTimeAsync(100);
  expect(value.get()).toBeGreaterThan(25);
  expect(value.get()).toBeLessThan(75);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(150);
  expect([value.get(), seen[0], seen.at(-1)]).toEqual([100, 0, 100]);
  expect([...seen].sort((a, b) => a - b)).toEqual(seen);
  expect(ended.mock.calls).toEqual([[true]]);
});

test.each([
  ['a value', 5, 5],
  ['another animation', withTiming(50, { duration: 0 }), 50],
])('%s stops the running animation, which reports that it did not finish', async (_, next, end) => {
  const value = shared(0);
  const ended = jest.fn();
  value.set(withTiming(100, {}, ended));
  await jest.advanceTimersByTimeAsync(50);
  value.set(next);
  await jest.advanceTimersByTimeAsync(1000);
  expect(value.get()).toBe(end);
  expect(ended.mock.calls).toEqual([[false]]);
});

test('a delayed animation starts after its delay, or never when the value is set before', async () => {
  const value = shared(0);
  value.set(withDelay(100, withTiming(1, { duration: 0 })));
  await jest.advanceTimersByTimeAsync(90);
  value.set(withDelay(100, withTiming(2, { duration: 0 })));
  await jest.advanceTimersByTimeAsync(90);
  expect(value.get()).toBe(0);
  await jest.advanceTimersByTimeAsync(60);
  expect(value.get()).toBe(2);
});

test.each([
  ['a loose spring swings beyond its end and back', { damping: 10, stiffness: 100, mass: 1 }, true],
  ['a spring without settings comes to rest without swinging', undefined, false],
])('%s', async (_, spring, swings) => {
  const value = shared(0);
  const { seen } = watch(value);
  const ended = jest.fn();
  value.set(withSpring(100, spring, ended));
  await jest.advanceTimersByTimeAsync(3000);
  expect(Math.max(...seen) > 105).toBe(swings);
  expect([value.get(), ended.mock.calls]).toEqual([100, [[true]]]);
});

test('the animations of a sequence follow each other until the value is set', async () => {
  const pace = { duration: 100, easing: Easing.linear };
  const value = shared(0);
  const { seen } = watch(value);
  value.set(withSequence(withTiming(10, pace), withTiming(50, pace), withTiming(-5, pace)));
  await jest.advanceTimersByTimeAsync(600);
  expect([value.get(), Math.max(...seen)]).toEqual([-5, 50]);
  expect(seen.slice(seen.indexOf(50)).every((now, i, all) => i === 0 || now <= all[i - 1]!)).toBe(true);

  value.set(withSequence(withTiming(5, pace), withTiming(50, pace)));
  await jest.advanceTimersByTimeAsync(150);
  value.set(7);
  await jest.advanceTimersByTimeAsync(500);
  expect(value.get()).toBe(7);
});

test('the numbers of a record move together', async () => {
  const zoom = shared({ scale: 1, x: 0 });
  zoom.set(withTiming({ scale: 3, x: -40 }, { easing: Easing.linear }));
  await jest.advanceTimersByTimeAsync(150);
  const { scale, x } = zoom.get();
  expect(x).toBeCloseTo(-20 * (scale - 1));
  await jest.advanceTimersByTimeAsync(300);
  expect(zoom.get()).toEqual({ scale: 3, x: -40 });
});

test('autorun runs again after changes of the values it reads, once for several at the same time', async () => {
  const [open, left, right] = [shared(0), shared(0), shared(0)];
  const shown: string[] = [];
  const stop = autorun(() => void shown.push(open.get() ? `${left.get()} ${right.get()}` : 'closed'));
  left.set(1);
  await jest.advanceTimersByTimeAsync(0);
  open.set(1);
  right.set(2);
  await jest.advanceTimersByTimeAsync(0);
  left.set(3);
  right.set(4);
  await jest.advanceTimersByTimeAsync(0);
  right.set(5);
  stop();
  await jest.advanceTimersByTimeAsync(0);
  expect(shown).toEqual(['closed', '1 2', '3 4']);
});

test.each([
  [-1, -10, 'rgba(0,0,0,0)'],
  [0.5, 5, 'rgba(32,64,0,0.4)'],
  [1, 10, 'rgba(64,128,0,0.8)'],
  [1.5, 20, 'rgba(64,128,0,0.8)'],
  [3, 50, 'rgba(64,128,0,0.8)'],
])('%d is interpolated to %d, and to the colour %s', (value, number, colour) => {
  expect(interpolate(value, [0, 1, 2], [0, 10, 30])).toBeCloseTo(number);
  expect(interpolateColor(value, [0, 1], ['rgba(0, 0, 0, 0)', 'rgba(64, 128, 0, 0.8)'])).toBe(colour);
});
