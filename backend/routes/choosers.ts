import { lastDay } from '../data/computed/classes';
import type { ClassRow, ScheduleRow } from '../data/classes';
import { day, get, page } from '../data/helpers';
import type { PlaceRow } from '../data/places';
import { db } from '../data/tables';

import type { Routes } from './route';

const placeEntry = ({ bcncNo, bcncNm, fullAdres }: PlaceRow) => ({ bcncNo, bcncNm, fullAdres });

/** Places and teachers to choose from: for a class review, and for moving a fee to another class. */
export const choosers = {
  'GET /v1/bbs/place-list': ({ input }) => {
    const places = db.places.filter((place) => place.areaCode.startsWith(input.text('searchAreaCode')));
    return { placeList: { ...page(input, places, placeEntry), total: places.length } };
  },
  'GET /v1/bbs/instrctr-list': ({ input }) => {
    const { bcncNo } = get(db.places, 'bcncNo', input.need('bcncNo'));
    const isForFee = input.text('tchaidTransferAt') === 'Y';
    const takesFee = ({ tchaidAt, classYear, classSemstr }: ClassRow, slot: ScheduleRow) =>
      tchaidAt === 'Y' &&
      classYear === input.text('classYear') &&
      classSemstr === input.text('classSemstr') &&
      lastDay(slot) >= day();
    const slots = db.schedules.filter((slot) => {
      const classRow = get(db.classes, 'classNo', slot.classNo);
      return classRow.bcncNo === bcncNo && (!isForFee || takesFee(classRow, slot));
    });
    const teachers = db.teachers.filter(
      ({ instrctrNo, bcncNos }) =>
        bcncNos.includes(bcncNo) && (!isForFee || slots.some((slot) => slot.instrctrNo === instrctrNo)),
    );
    const list = page(input, teachers, ({ instrctrNo, instrctrNm, instrctrNcnm, instrctrImage }) => ({
      instrctrNo,
      instrctrNm,
      instrctrNcnm,
      instrctrImage,
      instrctrTimeList: slots
        .filter((slot) => slot.instrctrNo === instrctrNo)
        .map(({ classDay, beginTime, classNo, schdulNo }) => ({ classDay, beginTime, classNo, schdulNo })),
    }));
    return { instrctrList: { ...list, total: teachers.length } };
  },
} satisfies Partial<Routes>;
