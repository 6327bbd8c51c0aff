import { widthOf } from './Table';

const columns = [120, '', 65, 65] as const;
test.each([
  [360, 1, 1, 110],
  [240, 1, 1, 0],
  [360, 2, 2, 130],
  [360, 0, 1000, 360],
])('in a table %s wide, from column %s on, %s columns take %s', (width, start, colspan, expected) =>
  expect(widthOf(columns, width, start, colspan)).toBe(expected),
);
test('without widths the row shares itself out', () => expect(widthOf([], 360, 0)).toBeUndefined());
