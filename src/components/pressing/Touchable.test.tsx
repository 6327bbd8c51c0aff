import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Touchable } from './Touchable';

const HERE = { pageX: 100, pageY: 700 };

let clock = 0; // each test begins its own at 0, and the last tap of the one before must lie behind it
beforeEach(() => {
  jest.useFakeTimers();
  jest.advanceTimersByTime((clock += 10_000));
});
afterEach(() => void jest.useRealTimers());

/** Its search is answered at once, and the next button takes the place of the pressed one. */
function FindId({ onSignIn }: { onSignIn: () => void }) {
  const [found, setFound] = useState(false);
  if (found) return <Touchable key="found" aria-label="로그인" onPress={onSignIn} />;
  return <Touchable key="search" aria-label="아이디 찾기" onPress={() => setFound(true)} />;
}

test.each([
  ['the rest of a double tap', HERE, 100, false],
  ['the rest of one on a moving thumb', { pageX: 110, pageY: 690 }, 250, false],
  ['a tap of its own', HERE, 400, true],
  ['a tap elsewhere', { pageX: 100, pageY: 400 }, 100, true],
  ['a press of a key', { pageX: 0, pageY: 0, detail: 0 }, 100, true],
])('what has just appeared under the finger is asked by %s', (_, second, pause, acts) => {
  const onSignIn = jest.fn();
  render(<FindId onSignIn={onSignIn} />);
  fireEvent.press(screen.getByLabelText('아이디 찾기'), { nativeEvent: HERE });
  jest.advanceTimersByTime(pause);
  fireEvent.press(screen.getByLabelText('로그인'), { nativeEvent: second });
  expect(onSignIn).toHaveBeenCalledTimes(acts ? 1 : 0);
});

test('a tap that is told late counts from when the finger was there', () => {
  const onSignIn = jest.fn();
  render(<FindId onSignIn={onSignIn} />);
  fireEvent.press(screen.getByLabelText('아이디 찾기'), { nativeEvent: { ...HERE, timestamp: clock } });
  jest.advanceTimersByTime(2000);
  fireEvent.press(screen.getByLabelText('로그인'), { nativeEvent: { ...HERE, timestamp: clock + 150 } });
  expect(onSignIn).not.toHaveBeenCalled();
});

test('the same button takes every tap', () => {
  const add = jest.fn();
  render(<Touchable aria-label="늘리기" onPress={add} />);
  for (let i = 0; i < 3; i++) fireEvent.press(screen.getByLabelText('늘리기'), { nativeEvent: HERE });
  expect(add).toHaveBeenCalledTimes(3);
});
