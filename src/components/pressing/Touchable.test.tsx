import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Touchable } from './Touchable';

const HERE = { pageX: 100, pageY: 700 };

let clock = 0; // fake timers restart at 0, but each test must begin long after the last tap of the test before
beforeEach(() => {
  jest.useFakeTimers();
  jest.advanceTimersByTime((clock += 10_000));
});
afterEach(() => void jest.useRealTimers());

/** A search with an immediate result: the next button takes the place of the pressed one. */
function FindId({ onSignIn }: { onSignIn: () => void }) {
  const [found, setFound] = useState(false);
  if (found) return <Touchable key="found" aria-label="로그인" onPress={onSignIn} />;
  return <Touchable key="search" aria-label="아이디 찾기" onPress={() => setFound(true)} />;
}

test.each([
  ['the second tap of a double tap', HERE, 100, false],
  ['the same with a moving thumb', { pageX: 110, pageY: 690 }, 250, false],
  ['a later tap', HERE, 400, true],
  ['a tap elsewhere', { pageX: 100, pageY: 400 }, 100, true],
  ['a press of a key', { pageX: 0, pageY: 0, detail: 0 }, 100, true],
])('a button that has just appeared under the finger gets %s', (_, second, delay, isPressed) => {
  const onSignIn = jest.fn();
  render(<FindId onSignIn={onSignIn} />);
  fireEvent.press(screen.getByLabelText('아이디 찾기'), { nativeEvent: HERE });
  jest.advanceTimersByTime(delay);
  fireEvent.press(screen.getByLabelText('로그인'), { nativeEvent: second });
  expect(onSignIn).toHaveBeenCalledTimes(isPressed ? 1 : 0);
});

test('a tap that is reported late counts by the time of the touch', () => {
  const onSignIn = jest.fn();
  render(<FindId onSignIn={onSignIn} />);
  fireEvent.press(screen.getByLabelText('아이디 찾기'), { nativeEvent: { ...HERE, timestamp: clock } });
  jest.advanceTimersByTime(2000);
  fireEvent.press(screen.getByLabelText('로그인'), { nativeEvent: { ...HERE, timestamp: clock + 150 } });
  expect(onSignIn).not.toHaveBeenCalled();
});

test('a button reacts to every one of several quick taps', () => {
  const add = jest.fn();
  render(<Touchable aria-label="늘리기" onPress={add} />);
  for (let i = 0; i < 3; i++) fireEvent.press(screen.getByLabelText('늘리기'), { nativeEvent: HERE });
  expect(add).toHaveBeenCalledTimes(3);
});
