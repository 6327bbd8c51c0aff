/*
 * Pins the rounding of `birthdayLine`: exactly 30 days make 1 month, a millisecond more makes 2.
 */
import '@/base/extensions';

import { birthdayLine } from './ChildItem';

const MONTH = 30 * 24 * 60 * 60 * 1000;
/**
 * A time without a zone is read as local, so the expected date holds in any time zone.
 */
const born = new Date('2020-02-18T00:00:00');

test.each([
  [0, 'F', '0개월 여아'],
  [MONTH, 'M', '1개월 남아'],
  [MONTH + 1, undefined, '2개월 남아'],
])('a child %i ms old', (age, gender, expected) => {
  expect(birthdayLine(born, gender, born.getTime() + age)).toBe(`2020.02.18 / ${expected}`);
});
