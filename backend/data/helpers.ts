import { refuse } from '../errors';
import type { Input } from '../input';

import type { Flag } from './files';

/** Compares ids, which arrive as numbers or as text. A missing id equals nothing. */
export const sameId = (one: unknown, other: unknown) =>
  one !== undefined && one !== null && other !== undefined && other !== null && String(one) === String(other);

/** The service writes true and false as "Y" and "N". */
export const flag = (is: boolean): Flag => (is ? 'Y' : 'N');

/** The row that has this id, if there is one: `find(db.places, 'bcncNo', '101')`. */
export const find = <Row, Key extends keyof Row>(rows: Row[], key: Key, id: unknown) =>
  rows.find((row) => sameId(row[key], id));

/** Like `find`, but refuses the call if there is no such row. */
export const get = <Row, Key extends keyof Row>(rows: Row[], key: Key, id: unknown, message?: string): Row =>
  find(rows, key, id) ?? refuse(400, message ?? '존재하지 않는 정보입니다.');

/** The entry at an index, where -1 is the last. A missing one is a fault of the backend, so it throws. */
export function nth<Entry>(list: readonly Entry[] | undefined, index: number): Entry {
  const entry = list?.at(index);
  if (entry === undefined) throw new Error(`A list of ${list?.length ?? 0} has no entry ${index}.`);
  return entry;
}

/** The entry at an index that starts again at the end of the list. */
export const itemInCycle = <Entry>(list: readonly Entry[], index: number) => nth(list, index % list.length);

/** The whole numbers from 1 to `count`. */
export const upTo = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

/** Deletes all rows for which `fits` is true. */
export function remove<Row>(rows: Row[], fits: (row: Row) => boolean) {
  rows.splice(0, rows.length, ...rows.filter((row) => !fits(row)));
}

/** The page that `pageNum` and `pageSize` ask for. `toEntry` converts only the rows of this page. */
export function page<Row, Entry = Row>(
  input: Input,
  rows: Row[],
  toEntry: (row: Row) => Entry = (row) => row as unknown as Entry,
) {
  const pageNum = Math.max(1, input.integer('pageNum', 1));
  const pageSize = Math.min(1000, Math.max(1, input.integer('pageSize', 20)));
  const end = pageNum * pageSize;
  return { list: rows.slice(end - pageSize, end).map(toEntry), pageNum, isLastPage: end >= rows.length };
}

/**
 * Returns a function that tells whether a time lies between `startDt` and `endDt` ("yyyy-MM-dd", both included). Either
 * may be missing.
 */
export function periodFilter(input: Input) {
  const [first, last] = [input.text('startDt') || '0000-01-01', input.text('endDt') || '9999-12-31'];
  for (const text of [first, last]) {
    if (!/^\d{4}-\d{2}-\d{2}$/.test(text)) refuse(400, '조회 기간을 확인해 주세요.');
  }
  return (time: string) => first <= time.slice(0, 10) && time.slice(0, 10) <= last;
}

/** For searches: whether the texts contain all the words. */
export const hasWords = (words: string, ...texts: string[]) =>
  words
    .trim()
    .split(/\s+/)
    .every((word) => texts.join(' ').toLowerCase().includes(word.toLowerCase()));

/** For `sort`: the largest first. */
export const descending =
  <Row>(value: (row: Row) => string | number) =>
  (one: Row, other: Row) =>
    value(one) < value(other) ? 1 : value(one) > value(other) ? -1 : 0;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** The formats in which the service sends days and times. */
export type TimeFormat =
  'yyyyMMdd' | 'yyyyMMddHHmm' | 'yyyy-MM-dd' | 'yyyy.MM.dd' | 'yyyy-MM-dd HH:mm:ss' | 'yyyy-MM-ddTHH:mm:ss';

export const format = (date: Date, pattern: TimeFormat) =>
  pattern
    .replace('yyyy', String(date.getFullYear()))
    .replace('MM', twoDigits(date.getMonth() + 1))
    .replace('dd', twoDigits(date.getDate()))
    .replace('HH', twoDigits(date.getHours()))
    .replace('mm', twoDigits(date.getMinutes()))
    .replace('ss', twoDigits(date.getSeconds()));

export const now = (pattern: TimeFormat) => format(new Date(), pattern);

/** Noon of the day that is `days` days after today. */
export function daysFromNow(days: number) {
  const date = new Date();
  date.setDate(date.getDate() + days);
  date.setHours(12, 0, 0, 0);
  return date;
}

/** The day that is `days` days after today, as "yyyyMMdd". Days in this format can be compared as text. */
export const day = (days = 0) => format(daysFromNow(days), 'yyyyMMdd');

/** Noon of a day that is written as "yyyyMMdd"; separators, and a time after it, are allowed. */
export function parseDay(text: string) {
  const digits = text.replace(/\D/g, '');
  return new Date(Number(digits.slice(0, 4)), Number(digits.slice(4, 6)) - 1, Number(digits.slice(6, 8)), 12);
}

export function daysAfter(from: string, days: number) {
  const date = parseDay(from);
  date.setDate(date.getDate() + days);
  return format(date, 'yyyyMMdd');
}

/** The birth date in a form; refuses the call unless it is an existing day from 1900 until today. */
export function birthDate(input: Input, message = '생년월일을 바르게 입력해 주세요.') {
  const brthdy = input.text('brthdy');
  const exists = daysAfter(brthdy, 0) === brthdy; // 30 February would become 2 March
  return exists && brthdy >= '1900' && brthdy <= day() ? brthdy : refuse(400, message);
}

/** The number of days from today to a day; negative for a past one. */
export const daysUntil = (text: string) =>
  Math.round((parseDay(text).getTime() - daysFromNow(0).getTime()) / 86_400_000);

/** "월" for a Monday. */
export const weekday = (date: Date) => '일월화수목금토'.charAt(date.getDay());
