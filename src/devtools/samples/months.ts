const DAY = 24 * 60 * 60 * 1000;

/** The number of days from one date to another, including both. */
export const DateDiff = (start: Date, end: Date) => Math.round((end.getTime() - start.getTime()) / DAY + 1);

/** The month `offset` months after that of `date`. Also changes `date` itself, to the first day of its month. */
export function MakeMonthPreset(date: Date, offset = 0) {
  date.setDate(1);
  date.setHours(0, 0, 0, 0);
  const startDate = new Date(date).add('m', offset);
  const endDate = new Date(startDate).add('m', 1).add('d', -1);
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    startDate,
    endDate,
    totalDates: DateDiff(startDate, endDate),
  };
}
