import { act, renderHook } from '@testing-library/react-native';

import type { TubeRecord } from '@/api/tube';

import { playedShare, seekTarget } from './seekTarget';
import { useSelection } from './useSelection';
import { isUsedUp } from './viewingLimit';

const MINUTE = 60_000;

test.each([
  ['no kind', { playCount: 99, playTime: 999 * MINUTE }, 0, false],
  ['the last allowed video', { type: 'Counter', count: 3, playCount: 3 }, 0, false],
  ['one video more', { type: 'Counter', count: 3, playCount: 4 }, 0, true],
  ['the last allowed moment', { type: 'Timer', time: 10, playTime: 6 * MINUTE }, 4 * MINUTE, false],
  ['a moment more', { type: 'Timer', time: 10, playTime: 6 * MINUTE }, 4 * MINUTE + 1, true],
  ['no minutes named', { type: 'Timer', playTime: 11 * MINUTE }, 0, true],
] as const)('limit: %s', (_, limit, more, usedUp) => expect(isUsedUp(limit, more)).toBe(usedUp));

test.each([
  [-20, 0],
  [18, 0],
  [317, 59.8],
  [617, 119.8],
  [634, 123.2],
  [700, 123.6],
])('a touch at %d on a track of 600 points seeks to second %d of 120', (x, seconds) =>
  expect(seekTarget(x, 600, 120)).toBeCloseTo(seconds, 1),
);

test('without a duration a touch seeks to the start, and the played share is still a number from 0 to 1', () => {
  expect([seekTarget(300, 0, 0), seekTarget(300, 600, 0), playedShare(0, 0), playedShare(1, 0)]).toEqual([0, 0, 0, 1]);
});

test('another list clears the selection, also when the first list comes back', () => {
  const { result, rerender } = renderHook((list: string) => useSelection(list), { initialProps: 'dances' });
  act(() => result.current.change((videos) => [...videos, { tubeNo: 1 } as TubeRecord]));
  expect(result.current.videos).toHaveLength(1);
  rerender('songs');
  rerender('dances');
  expect(result.current.videos).toHaveLength(0);
});
