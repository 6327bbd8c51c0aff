import { dotOffset } from './dots';

test.each([
  // position, dot, pages, offset
  [0, 0, 3, 0],
  [1.5, 1, 3, 0.5],
  [1.5, 2, 3, -0.5],
  [1.5, 0, 3, 1],
  [3.5, 0, 4, -0.5],
  [3.5, 3, 4, 0.5],
  [4, 0, 4, 0],
  [-0.5, 3, 4, 0.5],
  [9, 1, 4, 0],
  [0, 0, 1, 0],
])('at %f the dot of page %i of %i is at %f', (position, index, length, offset) => {
  expect(dotOffset(position, index, length)).toBeCloseTo(offset);
});
