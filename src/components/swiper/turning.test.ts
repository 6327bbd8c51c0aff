import { restingPosition, placeOf, fingerSpeed, trackFinger } from './turning';

test.each([
  ['a slow drag over less than half of the page', { page: 0, start: 0, position: 0.4 }, 0, 0],
  ['a slow drag over more than half of the page', { page: 0, start: 0, position: 0.6 }, 0, 1],
  ['a short quick swipe', { page: 0, start: 0, position: 0.05 }, 2, 1],
  ['a quick swipe back from the first page of a loop', { page: 0, start: 0, position: -0.05 }, -2, -1],
  ['a drag that ends with a quick swipe back', { page: 2, start: 2, position: 2.7 }, -2, 2],
  ['a quick swipe over a whole page', { page: 0, start: 0, position: 1.05 }, 2, 1],
  ['a second quick swipe while the pages still move', { page: 1, start: 0.4, position: 0.9 }, 3, 2],
])('%s', (_, drag, speed, page) => {
  expect(restingPosition(drag, speed)).toBe(page);
});

test('without paging, a quick swipe moves over several pages', () => {
  const drag = { page: 0, start: 0, position: 0.5 };
  expect(restingPosition(drag, 10, 'nearest')).toBe(4);
  expect(restingPosition(drag, 10, 'none')).toBe(3.5);
});

test('each page of a loop is placed on its nearer side, also after many rounds', () => {
  const places = (position: number) => [0, 1, 2].map((page) => placeOf(page, position, 3, true));
  expect(places(0)).toEqual([0, 1, -1]);
  expect(places(-299)).toEqual([-1, 0, 1]);
  expect([0, 1].map((page) => placeOf(page, 0.25, 2, true))).toEqual([-0.25, 0.75]);
});

describe('the speed of a finger', () => {
  beforeEach(() => jest.useFakeTimers({ now: 0 }));
  afterEach(() => jest.useRealTimers());

  /** Movements of 20 points, so many milliseconds apart. */
  const drag = (count: number, interval: number) => {
    let finger = trackFinger(0);
    for (let i = 1; i <= count; i += 1) {
      jest.setSystemTime(i * interval);
      finger = trackFinger(i * 20, finger);
    }
    return finger;
  };

  test.each([
    ['reported at every frame', 10, 16, 1250],
    ['reported once', 1, 40, 500],
    ['reported rarely, on a busy phone', 5, 80, 250],
  ])('%s', (_, count, interval, speed) => {
    expect(fingerSpeed(drag(count, interval), count * 20)).toBeCloseTo(speed);
  });

  test('that has stopped', () => {
    const finger = drag(10, 16);
    jest.setSystemTime(500);
    expect(fingerSpeed(finger, 200)).toBe(0);
  });
});
