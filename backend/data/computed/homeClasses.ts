import { day, daysAfter, sameId } from '../helpers';
import type { HomeOfferRow } from '../places';
import { db } from '../tables';

export type HomeClassFilter = {
  /** The code of an area or of a district in it. */
  areaCode?: string;
  instrctrNo?: string;
  /** How many weekly lessons are booked at once. */
  resveCnt?: number;
  /** The first day and hour. */
  resveBeginDe?: string;
  resveTime?: string;
};

/**
 * Whether a teacher has a home class at this hour, on the day `from` or on the same weekday of the next `weeks` weeks.
 */
export function isTeacherBooked(instrctrNo: number, from: string, hour: number, weeks = 1) {
  const days = Array.from({ length: weeks }, (_, week) => daysAfter(from, 7 * week));
  return db.schedules.some(
    (schedule) =>
      schedule.instrctrNo === instrctrNo &&
      schedule.schdulList?.some(
        (lesson) => days.includes(lesson.classDe) && Number(lesson.beginTime.split(':')[0]) === hour,
      ) &&
      db.enrolments.some(({ schdulNo, resveSttus }) => schdulNo === schedule.schdulNo && resveSttus === 'RE01'),
  );
}

const withoutBookedHours = (offer: HomeOfferRow, weeks?: number): HomeOfferRow => ({
  ...offer,
  days: offer.days.map(({ resveDt, times }) => ({
    resveDt,
    times: times.filter((hour) => !isTeacherBooked(offer.instrctrNo, resveDt, Number(hour), weeks)),
  })),
});

const isFree = ({ days }: HomeOfferRow, resveBeginDe: string, resveTime = '') =>
  resveBeginDe > day() &&
  days.some(
    ({ resveDt, times }) => resveDt === resveBeginDe && times.some((hour) => Number(hour) === Number(resveTime)),
  );

/** The home class offers that match all parts of the filter. */
export const homeOffers = ({ areaCode, instrctrNo, resveCnt, resveBeginDe, resveTime }: HomeClassFilter) =>
  db.homeOffers
    .filter(
      (offer) =>
        (!areaCode || areaCode.startsWith(offer.areaCode)) &&
        (!instrctrNo || sameId(offer.instrctrNo, instrctrNo)) &&
        (!resveCnt || offer.counts.includes(resveCnt)),
    )
    .map((offer) => withoutBookedHours(offer, resveCnt))
    .filter((offer) => !resveBeginDe || isFree(offer, resveBeginDe, resveTime));

/** The number of the home class at the hour of the filter; 0 = none. */
export const homeClassNo = (filter: HomeClassFilter) =>
  homeOffers(filter)[0]?.classNos[String(Number(filter.resveTime))] ?? 0;

/** The price of a lesson for each child; the index is the number of children. */
const prices = [0, 44_000, 33_000, 29_333, 27_500];
export const maxChildren = prices.length - 1;

export const homePrice = (children: number, lessons: number) => (prices[children] ?? 0) * children * lessons;
