import { day, daysAfter, same } from '../helpers';
import type { HomeOfferRow } from '../places';
import { db } from '../tables';

export type HomeWish = {
  /** Code of any district in the area. */
  areaCode?: string;
  instrctrNo?: string;
  /** Lessons at once. */
  resveCnt?: number;
  /** The first day and hour. */
  resveBeginDe?: string;
  resveTime?: string;
};

/** Whether a teacher is booked at an hour, on that day or in one of the weeks that follow. */
export function isTaken(instrctrNo: number, from: string, hour: number, weeks = 1) {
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

/** An offer without the hours that others have booked. */
const whatIsLeft = (offer: HomeOfferRow, weeks?: number): HomeOfferRow => ({
  ...offer,
  days: offer.days.map(({ resveDt, times }) => ({
    resveDt,
    times: times.filter((hour) => !isTaken(offer.instrctrNo, resveDt, Number(hour), weeks)),
  })),
});

const isFree = ({ days }: HomeOfferRow, resveBeginDe: string, resveTime = '') =>
  resveBeginDe > day() &&
  days.some(
    ({ resveDt, times }) => resveDt === resveBeginDe && times.some((hour) => Number(hour) === Number(resveTime)),
  );

/** The teachers' offers to come home that meet every part of a wish. */
export const homeOffers = ({ areaCode, instrctrNo, resveCnt, resveBeginDe, resveTime }: HomeWish) =>
  db.homeOffers
    .filter(
      (offer) =>
        (!areaCode || areaCode.startsWith(offer.areaCode)) &&
        (!instrctrNo || same(offer.instrctrNo, instrctrNo)) &&
        (!resveCnt || offer.counts.includes(resveCnt)),
    )
    .map((offer) => whatIsLeft(offer, resveCnt))
    .filter((offer) => !resveBeginDe || isFree(offer, resveBeginDe, resveTime));

/** The home class of that hour; 0 when there is none. */
export const homeClassNo = (wish: HomeWish) => homeOffers(wish)[0]?.classNos[String(Number(wish.resveTime))] ?? 0;

/** For each child and lesson, by number of children. */
const prices = [0, 44_000, 33_000, 29_333, 27_500];
export const mostChildren = prices.length - 1;

export const homePrice = (children: number, lessons: number) => (prices[children] ?? 0) * children * lessons;
