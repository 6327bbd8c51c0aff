import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import '@/base/extensions';

import CountdownTimer, { type CountdownHandle } from './CountdownTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shown = () => screen.getByRole('timer').props.children as string;
const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

function show(initialSeconds: number) {
  const timer = createRef<CountdownHandle>();
  const told: string[] = [];
  const tell = (name: string) => (seconds: number) => void told.push(`${name} ${seconds}`);
  const element = (seconds: number) => (
    <CountdownTimer
      ref={timer}
      initialSeconds={seconds}
      onTimes={tell('times')}
      onPause={tell('pause')}
      onEnd={tell('end')}
    />
  );
  const { rerender, unmount } = render(element(initialSeconds));
  const use = (name: keyof CountdownHandle) => act(() => timer.current![name]());
  return { told, use, unmount, change: (seconds: number) => rerender(element(seconds)) };
}

test('counts down to zero once, telling each second', () => {
  const { told, use } = show(65);
  expect(shown()).toBe('1:05');
  wait(5);
  expect(shown()).toBe('1:05');
  use('start');
  wait(63);
  expect(shown()).toBe('0:02');
  told.length = 0;
  wait(10);
  expect(shown()).toBe('0:00');
  expect(told).toEqual(['times 1', 'times 0', 'end 0']);
});

test('pauses, resumes, stops, and ends with its display', () => {
  const { told, use, change, unmount } = show(180);
  use('start');
  wait(10);
  use('pause');
  wait(10);
  use('resume');
  use('resume');
  wait(2);
  expect(shown()).toBe('2:48');
  use('stop');
  expect(shown()).toBe('3:00');
  wait(5);
  expect(told.filter((text) => !text.startsWith('times'))).toEqual(['pause 170', 'end 168']);

  use('start');
  wait(5);
  change(9);
  wait(5);
  expect(shown()).toBe('0:09');
  use('start');
  wait(1);
  unmount();
  expect(told.at(-1)).toBe('pause 8');
  wait(20);
  expect(told.at(-1)).toBe('pause 8');
});

test('counts off the time during which the phone slept', () => {
  const { use } = show(180);
  use('start');
  jest.setSystemTime(Date.now() + 60_000);
  wait(1);
  expect(shown()).toBe('1:59');
});
