import '@/base/extensions';

import { DateDiff, MakeMonthPreset } from './months';

test.each([
  ['February of a leap year', [2024, 1, 15], 0, ['2024.02.01', '2024.02.29', 29]],
  ['the last day of a month', [2026, 0, 31], 1, ['2026.02.01', '2026.02.28', 28]],
  ['over the turn of the year', [2026, 11, 31], 1, ['2027.01.01', '2027.01.31', 31]],
] as const)('%s', (_, [year, month, day], offset, expected) => {
  const { startDate, endDate, totalDates } = MakeMonthPreset(new Date(year, month, day), offset);
  expect([startDate.format('yyyy.MM.dd'), endDate.format('yyyy.MM.dd'), totalDates]).toEqual(expected);
  expect(DateDiff(startDate, startDate)).toBe(1);
});
