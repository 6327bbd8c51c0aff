import { act, render } from '@testing-library/react-native';

import type * as Videos from './Video';

const mockListeners: Record<string, (event?: object) => void> = {};
const mockPlayer = { status: 'readyToPlay', duration: 10, currentTime: 10, play: jest.fn(), pause: jest.fn() };
jest.mock('expo', () => ({
  useEventListener: (_: object, name: string, listener: () => void) => void (mockListeners[name] = listener),
}));
jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: () => mockPlayer }));
const { Video } = jest.requireActual<typeof Videos>('./Video.tsx'); // the form of the phones

test.each([
  ['ends', false, 10, 1, 0],
  ['is repeated: the system tells of the end of each round', true, 10, 0, 0],
  ['is repeated, and has begun anew when its stop is told', true, 0, 0, 0],
  ['is stopped by the system', true, 5, 0, 1],
])('a film that %s', (_, repeat, currentTime, ends, stops) => {
  const told = { onEnd: jest.fn(), onPlayingChange: jest.fn() };
  render(<Video uri="https://films.test/1.mp4" repeat={repeat} {...told} />);
  mockPlayer.currentTime = currentTime;
  act(() => {
    mockListeners.playingChange!({ isPlaying: false });
    if (currentTime !== 5) mockListeners.playToEnd!();
  });
  expect(told.onEnd).toHaveBeenCalledTimes(ends);
  expect(told.onPlayingChange).toHaveBeenCalledTimes(stops);
});
