// Adds helper methods to dates, strings, numbers and arrays. Importing this file installs them.

declare global {
  interface Date {
    /** Writes the date. The pattern may contain yyyy, MM, dd, HH, mm, ss and E (the weekday's first syllable). */
    format(pattern: string): string;
    /** Changes this date itself, by days or months. */
    add(unit: 'd' | 'm', amount: number): Date;
    isAfter(other: Date): boolean;
  }
  interface DateConstructor {
    readonly today: Date;
    /** Begins with Sunday, like `getDay`. */
    readonly WeekName: readonly string[];
    /** The pattern in which the server writes times. */
    readonly commonDateFormat: string;
  }
  interface String {
    /** Reads the text as a date; gives an invalid `Date` when it isn't one. */
    dateFromFormat(pattern: string): Date;
    /** Writes the text's date in another pattern; empty when the text isn't a date. */
    changeFormat(from: string, to: string): string;
    /** Makes versions comparable: a later version gives a greater number. */
    versionToNumber(): number;
    /** At most the first `length` characters. */
    trunc(length: number): string;
    /** Removes the indentation, and the empty first and last line, that a template literal has in the source code. */
    literalText(): string;
  }
  interface Number {
    /** Adds leading zeros up to `width` characters. */
    zf(width: number): string;
    /** Adds commas between the thousands. */
    commaFormat(): string;
    /** Writes milliseconds as "hh:mm:ss"; `short` leaves out the hours when they are zero. */
    hhmmss(short?: boolean): string;
  }
  interface NumberConstructor {
    parseNumber(value: unknown): number;
  }
  interface ListExtensions<T> {
    first(): T | undefined;
    last(): T | undefined;
    /** Cuts the list into pieces of `size` elements. */
    split(size: number): T[][];
    limit(start: number, count: number): T[];
    /** Puts separators between the elements; `separator` gets a different key for each. */
    joinArray<Separator>(separator: (key: number) => Separator): (T | Separator)[];
    reduceObject<Result = T>(fold: (result: Result, element: T) => Result): Result;
    multiply(times: number): T[];
    /** Picks a random element. */
    IamLucky(): T | undefined;
    shuffle(): T[];
    deepCopy(): T[];
  }
  /* eslint-disable @typescript-eslint/no-empty-object-type -- built-in types can only be extended in this way */
  interface Array<T> extends ListExtensions<T> {}
  interface ReadonlyArray<T> extends ListExtensions<T> {}
  /* eslint-enable @typescript-eslint/no-empty-object-type */
  interface ArrayConstructor {
    create<T>(length: number, element: (index: number) => T): T[];
  }
  interface Math {
    /** The middle one of three numbers. */
    mid(a: number, b: number, c: number): number;
  }
}

const WeekName = ['일요일', '월요일', '화요일', '수요일', '목요일', '금요일', '토요일'] as const;
const FIELDS = /yyyy|MM|dd|HH|mm|ss|E/g;

/** Adds methods that a `for ... in` loop doesn't meet. */
function extend<Target extends object, Name extends keyof Target>(
  target: Target,
  members: Pick<Target, Name> & ThisType<Target>,
) {
  for (const [name, value] of Object.entries(members))
    Object.defineProperty(target, name, { value, writable: true, configurable: true });
}

extend(Date.prototype, {
  format(pattern) {
    if (Number.isNaN(this.getTime())) return '';
    return pattern.replace(FIELDS, (field) => {
      if (field === 'yyyy') return this.getFullYear().zf(4);
      if (field === 'MM') return (this.getMonth() + 1).zf(2);
      if (field === 'dd') return this.getDate().zf(2);
      if (field === 'HH') return this.getHours().zf(2);
      if (field === 'mm') return this.getMinutes().zf(2);
      if (field === 'ss') return this.getSeconds().zf(2);
      return WeekName[this.getDay()]![0]!;
    });
  },
  add(unit, amount) {
    if (unit === 'd') this.setDate(this.getDate() + amount);
    else {
      const day = this.getDate();
      this.setDate(1);
      this.setMonth(this.getMonth() + amount);
      const days = new Date(this.getFullYear(), this.getMonth() + 1, 0).getDate();
      this.setDate(Math.min(day, days));
    }
    return this;
  },
  isAfter(other) {
    return this.getTime() > other.getTime();
  },
});
// Enumerable, so that the fake `Date` of jest copies them.
Object.defineProperties(Date, {
  today: { get: () => new Date(), enumerable: true, configurable: true },
  WeekName: { value: WeekName, enumerable: true, configurable: true },
  commonDateFormat: { value: 'yyyy-MM-dd HH:mm:ss', enumerable: true, configurable: true },
});

extend(String.prototype, {
  dateFromFormat(pattern) {
    const field = (name: string, lowest: number) => {
      const start = pattern.indexOf(name);
      if (start < 0) return lowest;
      const digits = this.slice(start, start + name.length);
      return /^\d+$/.test(digits) ? Number(digits) : NaN;
    };
    const [year, month, day] = [field('yyyy', 1970), field('MM', 1), field('dd', 1)];
    const date = new Date(year, month - 1, day, field('HH', 0), field('mm', 0), field('ss', 0));
    // `Date` would turn "20230230" into the second of March; here it is no date.
    const exists = date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
    return exists ? date : new Date(NaN);
  },
  changeFormat(from, to) {
    return this.dateFromFormat(from).format(to);
  },
  versionToNumber() {
    const parts = (this.match(/\d+/g) ?? []).map(Number);
    return [0, 1, 2, 3].reduce((sum, place) => sum * 10_000 + (parts[place] ?? 0), 0);
  },
  trunc(length) {
    // An emoji has two code units: half of one would show as a box.
    return this.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');
  },
  literalText() {
    const lines = this.replace(/^\s*\n|\s+$/g, '').split('\n');
    const indents = lines.filter((line) => line.trim()).map((line) => line.search(/\S/));
    return lines.map((line) => line.slice(Math.min(...indents))).join('\n');
  },
});

extend(Number.prototype, {
  zf(width) {
    return String(this).padStart(width, '0');
  },
  commaFormat() {
    const [whole, ...decimals] = String(this).split('.');
    return [whole!.replace(/\B(?=(\d{3})+$)/g, ','), ...decimals].join('.');
  },
  hhmmss(short = false) {
    const seconds = Math.abs(Math.floor(Number(this) / 1000));
    const hours = Math.floor(seconds / 3600);
    const parts = [Math.floor((seconds % 3600) / 60), seconds % 60];
    if (hours > 0 || !short) parts.unshift(hours);
    return (Number(this) < 0 ? '-' : '') + parts.map((part) => part.zf(2)).join(':');
  },
});
extend(Number, {
  parseNumber: (value) => (typeof value === 'number' ? value : parseFloat(String(value))),
});

extend(Array.prototype as unknown[], {
  first() {
    return this[0];
  },
  last() {
    return this[this.length - 1];
  },
  split(size) {
    return Array.create(Math.ceil(this.length / size), (piece) => this.slice(piece * size, (piece + 1) * size));
  },
  limit(start, count) {
    return this.slice(start, start + count);
  },
  joinArray(separator) {
    return this.flatMap((element, index) => (index === 0 ? [element] : [separator(index), element]));
  },
  reduceObject<Result>(fold: (result: Result, element: unknown) => Result) {
    return this.reduce<Result>((result, element) => fold(result, element), {} as Result);
  },
  multiply(times) {
    return Array.create(times, () => this).flat();
  },
  IamLucky() {
    return this[Math.floor(Math.random() * this.length)];
  },
  shuffle() {
    const left = [...this];
    return this.map(() => left.splice(Math.floor(Math.random() * left.length), 1)[0]);
  },
  deepCopy() {
    return deepCopy(this);
  },
});
extend(Array, {
  create: (length, element) => Array.from({ length }, (_, index) => element(index)),
});
extend(Math, {
  mid: (a, b, c) => Math.max(Math.min(a, b), Math.min(Math.max(a, b), c)),
});

// Helpers for records are plain functions: methods on every object could break libraries.

export function deepCopy<Value>(value: Value): Value {
  if (value instanceof Date) return new Date(value) as Value;
  if (Array.isArray(value)) return value.map(deepCopy) as Value;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, deepCopy(member)])) as Value;
}

/** Begins with "?" and leaves out members that are undefined or null. */
export function toQueryString(record: object) {
  const given = Object.entries(record).filter(([, value]) => value !== undefined && value !== null);
  return '?' + given.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`).join('&');
}

/** Compares all members, or only the named ones. A missing member equals an undefined one. */
export function isEqual<One>(one: One, other: unknown, names?: readonly (keyof One & string)[]): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (one instanceof Date || other instanceof Date) return Number(one) === Number(other);
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  const [left, right] = [one, other] as Record<string, unknown>[];
  const members = names ?? Object.keys({ ...left, ...right });
  return members.every((name) => isEqual(left![name], right![name]));
}
