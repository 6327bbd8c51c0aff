import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Keyboard } from 'react-native';

import { Text } from '@/components/text/Text';
import { useSharedValue } from '@/platform/animation';

import { CustomTabView } from './CustomTabView';
import { TabPages } from './TabPages';

// The phone's version, where pages slide in.
jest.mock('@/platform/scrolling', () => jest.requireActual('../../platform/scrolling'));

const { width } = Dimensions.get('window');
const onIndex = jest.fn();
const onSwipe = jest.fn();

function Pages({ index }: { index: number }) {
  const position = useSharedValue(0);
  return (
    <TabPages
      index={index}
      onIndex={onIndex}
      keys={['a', 'b', 'c']}
      position={position}
      onSwipe={onSwipe}
      renderPage={(page) => <Text>page {page}</Text>}
    />
  );
}

/** Sends the event for each position of the pages, as the system does; 1 is the second page. */
const send = (event: string, ...places: number[]) =>
  act(async () => {
    for (const at of places) {
      fireEvent(screen.getByText('page 1'), event, { nativeEvent: { contentOffset: { x: at * width, y: 0 } } });
    }
  });

let scrollTo: jest.SpyInstance;
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<Pages index={0} />);
  const pages = screen.UNSAFE_getAllByProps({ pagingEnabled: true }).find((one) => one.instance?.scrollTo)!;
  scrollTo = jest.spyOn(pages.instance, 'scrollTo');
  scrollTo.mockClear();
  screen.rerender(<Pages index={1} />);
});
afterEach(() => jest.useRealTimers());

test('a page that is stopped while it slides in is shown all the same', async () => {
  expect(scrollTo.mock.calls).toEqual([[{ x: width, animated: true }]]);
  await send('scroll', 0.1, 0.3);
  act(() => void jest.advanceTimersByTime(1000));
  expect(scrollTo.mock.calls.slice(1)).toEqual([[{ x: width, animated: false }]]);
  expect([onIndex.mock.calls, onSwipe.mock.calls]).toEqual([[], []]);
});

test('a finger chooses by moving the pages, also while one slides in', async () => {
  await send('scroll', 0.3);
  await send('scrollBeginDrag', 0.3);
  await send('scroll', 0.2, 0);
  act(() => void jest.advanceTimersByTime(1000));
  expect([onIndex.mock.calls, onSwipe.mock.calls]).toEqual([[[0]], [[]]]);
  expect(scrollTo).toHaveBeenCalledTimes(1);
});

test('a press wins over what a finger chose just before', async () => {
  await send('scrollBeginDrag', 1);
  await act(async () => {
    fireEvent.scroll(screen.getByText('page 1'), { nativeEvent: { contentOffset: { x: 0, y: 0 } } });
    screen.rerender(<Pages index={2} />);
  });
  act(() => void jest.advanceTimersByTime(100));
  expect(onIndex).not.toHaveBeenCalled();
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * width, animated: true });
});

test('the keyboard closes when its field is on another page', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await send('scrollBeginDrag', 1);
  await send('scroll', 0);
  act(() => void jest.advanceTimersByTime(1000));
  expect(dismiss).toHaveBeenCalledTimes(1);
  const tabs = ['a', 'b'].map((key) => ({ key, title: key }));
  render(<CustomTabView tabs={tabs} index={0} onIndex={onIndex} renderPage={() => null} />);
  fireEvent.press(screen.getByRole('tab', { name: 'b' }));
  expect(dismiss).toHaveBeenCalledTimes(2);
});
