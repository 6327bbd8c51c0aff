import { keepOnPage, MAX_SCALE, maxOffset, scaleAt, UNZOOMED } from './zoom';

const page = { width: 400, height: 800 };
const wide = { width: 1200, height: 600 }; // drawn 400 x 200

test('zooming keeps the pressed place under the finger and stops at the limits', () => {
  const finger = { x: 100, y: -50 };
  const twice = scaleAt(UNZOOMED, 2, finger);
  expect(twice).toEqual({ scale: 2, x: -100, y: 50 });
  expect(scaleAt(twice, 1, finger)).toEqual(UNZOOMED);
  expect(scaleAt(UNZOOMED, 9, finger).scale).toBe(MAX_SCALE);
  expect(scaleAt(twice, 0.2, finger).scale).toBe(1);
  // The picture follows two fingers that move while they zoom.
  expect(scaleAt(UNZOOMED, 2, finger, { x: 120, y: -50 })).toEqual({ scale: 2, x: -80, y: 50 });
});

test('a picture moves only as far as it is larger than its page', () => {
  expect(maxOffset(1, page, wide)).toEqual({ x: 0, y: 0 });
  expect(maxOffset(3, page, wide)).toEqual({ x: 400, y: 0 });
  expect(keepOnPage({ scale: 3, x: -900, y: 70 }, page, wide)).toEqual({ scale: 3, x: -400, y: 0 });
});
