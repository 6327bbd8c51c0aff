/** The time of day with milliseconds: "09:05:07.012". */
export const dateToTimeString = (date: Date) => date.toTimeString().slice(0, 8) + `.${date.getMilliseconds().zf(3)}`;

const units = ['B', 'KB', 'MB', 'GB', 'TB'];

export function getByteSizeAdjust(bytes: number) {
  const step = bytes > 0 ? Math.min(Math.floor(Math.log2(bytes) / 10), units.length - 1) : 0;
  return `${Number((bytes / 1024 ** step).toFixed(1))} ${units[step]}`;
}
