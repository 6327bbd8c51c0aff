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
  const calls: string[] = [];
  const record = (name: string) => (seconds: number) => void calls.push(`${name} ${seconds}`);
  const element = (seconds: number) => (
    <CountdownTimer
      ref={timer}
      initialSeconds={seconds}
      onTimes={record('times')}
      onPause={record('pause')}
      onEnd={record('end')}
    />
  );
  const { rerender, unmount } = render(element(initialSeconds));
  const control = (name: keyof CountdownHandle) => act(() => timer.current![name]());
  return { calls, control, unmount, change: (seconds: number) => rerender(element(seconds)) };
}

test('counts down to zero once, with a call for each second', () => {
  const { calls, control } = show(65);
  expect(shown()).toBe('1:05');
  wait(5);
  expect(shown()).toBe('1:05');
  control('start');
  wait(63);
  expect(shown()).toBe('0:02');
  calls.length = 0;
  wait(10);
  expect(shown()).toBe('0:00');
  expect(calls).toEqual(['times 1', 'times 0', 'end 0']);
});

test('pauses, resumes and stops, also when it unmounts', () => {
  const { calls, control, change, unmount } = show(180);
  control('start');
  wait(10);
  control('pause');
  wait(10);
  control('resume');
  control('resume');
  wait(2);
  expect(shown()).toBe('2:48');
  control('stop');
  expect(shown()).toBe('3:00');
  wait(5);
  expect(calls.filter((text) => !text.startsWith('times'))).toEqual(['pause 170', 'end 168']);

  control('start');
  wait(5);
  change(9);
  wait(5);
  expect(shown()).toBe('0:09');
  control('start');
  wait(1);
  unmount();
  expect(calls.at(-1)).toBe('pause 8');
  wait(20);
  expect(calls.at(-1)).toBe('pause 8');
});

test('subtracts the time during which the phone slept', () => {
  const { control } = show(180);
  control('start');
  jest.setSystemTime(Date.now() + 60_000);
  wait(1);
  expect(shown()).toBe('1:59');
});
