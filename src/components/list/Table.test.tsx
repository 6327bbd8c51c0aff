import { widthOf } from './Table';

const columns = [120, '', 65, 65] as const;
test.each([
  [360, 1, 1, 110],
  [240, 1, 1, 0],
  [360, 2, 2, 130],
  [360, 0, 1000, 360],
])('in a table %s wide, a cell from column %s over %s columns is %s wide', (width, start, colspan, expected) =>
  expect(widthOf(columns, width, start, colspan)).toBe(expected),
);
test('without column widths, the row shares out its width', () => expect(widthOf([], 360, 0)).toBeUndefined());
