import { refuse } from '../errors';
import type { Input } from '../input';

import type { Flag } from './files';

/** Ids arrive as numbers or as text: the same id either way. */
export const same = (one: unknown, other: unknown) =>
  one !== undefined && one !== null && other !== undefined && other !== null && String(one) === String(other);

/** Switches travel as "Y" and "N". */
export const flag = (is: boolean): Flag => (is ? 'Y' : 'N');

/** The record whose member has this value, if there is one: `find(db.places, 'bcncNo', '101')`. */
export const find = <Row, Key extends keyof Row>(rows: Row[], key: Key, id: unknown) =>
  rows.find((row) => same(row[key], id));

/** The same where the record must exist; refuses the call otherwise. */
export const get = <Row, Key extends keyof Row>(rows: Row[], key: Key, id: unknown, message?: string): Row =>
  find(rows, key, id) ?? refuse(400, message ?? '존재하지 않는 정보입니다.');

/** The entry at a place that a list must have, from its end below 0; anything else is a fault of ours: 500. */
export function nth<Entry>(list: readonly Entry[] | undefined, place: number): Entry {
  const entry = list?.at(place);
  if (entry === undefined) throw new Error(`A list of ${list?.length ?? 0} has no entry ${place}.`);
  return entry;
}

/** The entries of a list again and again. */
export const byTurns = <Entry>(list: readonly Entry[], turn: number) => nth(list, turn % list.length);

/** Takes every record that fits out of its table. */
export function remove<Row>(rows: Row[], fits: (row: Row) => boolean) {
  rows.splice(0, rows.length, ...rows.filter((row) => !fits(row)));
}

/** The page that `pageNum` and `pageSize` ask for; only its own rows are turned into records. */
export function page<Row, Entry = Row>(
  input: Input,
  rows: Row[],
  toEntry: (row: Row) => Entry = (row) => row as unknown as Entry,
) {
  const pageNum = Math.max(1, input.whole('pageNum', 1));
  const pageSize = Math.min(1000, Math.max(1, input.whole('pageSize', 20)));
  const end = pageNum * pageSize;
  return { list: rows.slice(end - pageSize, end).map(toEntry), pageNum, isLastPage: end >= rows.length };
}

/** Whether a time lies between `startDt` and `endDt` ("yyyy-MM-dd", both included); a missing one is an open end. */
export function periodOf(input: Input) {
  const [first, last] = [input.text('startDt') || '0000-01-01', input.text('endDt') || '9999-12-31'];
  for (const text of [first, last]) {
    if (!/^\d{4}-\d{2}-\d{2}$/.test(text)) refuse(400, '조회 기간을 확인해 주세요.');
  }
  return (time: string) => first <= time.slice(0, 10) && time.slice(0, 10) <= last;
}

/** For searches: every one of the words occurs in the texts. */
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

const two = (number: number) => String(number).padStart(2, '0');

/** The forms in which days and times travel. */
export type TimeForm =
  'yyyyMMdd' | 'yyyyMMddHHmm' | 'yyyy-MM-dd' | 'yyyy.MM.dd' | 'yyyy-MM-dd HH:mm:ss' | 'yyyy-MM-ddTHH:mm:ss';

export const format = (date: Date, form: TimeForm) =>
  form
    .replace('yyyy', String(date.getFullYear()))
    .replace('MM', two(date.getMonth() + 1))
    .replace('dd', two(date.getDate()))
    .replace('HH', two(date.getHours()))
    .replace('mm', two(date.getMinutes()))
    .replace('ss', two(date.getSeconds()));

/** The present moment in one of the forms. */
export const now = (form: TimeForm) => format(new Date(), form);

/** The day so many days from today, at noon. */
export function daysFromNow(days: number) {
  const date = new Date();
  date.setDate(date.getDate() + days);
  date.setHours(12, 0, 0, 0);
  return date;
}

/** Today and other days as "yyyyMMdd", which compare as text. */
export const day = (days = 0) => format(daysFromNow(days), 'yyyyMMdd');

/** Reads "yyyyMMdd" (also with separators or a time behind it) as that day's noon. */
export function readDay(text: string) {
  const digits = text.replace(/\D/g, '');
  return new Date(Number(digits.slice(0, 4)), Number(digits.slice(4, 6)) - 1, Number(digits.slice(6, 8)), 12);
}

/** The day so many days after another one. */
export function daysAfter(from: string, days: number) {
  const date = readDay(from);
  date.setDate(date.getDate() + days);
  return format(date, 'yyyyMMdd');
}

/** How many days from today to a day; below 0 once it is past. */
export const daysUntil = (text: string) =>
  Math.round((readDay(text).getTime() - daysFromNow(0).getTime()) / 86_400_000);

/** "월" for a Monday. */
export const weekday = (date: Date) => '일월화수목금토'.charAt(date.getDay());
