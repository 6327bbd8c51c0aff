import type { ClassRow, EnrolmentRow, ScheduleRow } from '../classes';
import { day, find, get } from '../helpers';
import { db } from '../tables';

export const firstDay = (schedule: ScheduleRow) =>
  schedule.classDe ?? schedule.schdulList?.[0]?.classDe ?? schedule.classBeginDe;
export const lastDay = (schedule: ScheduleRow) =>
  schedule.classDe ?? schedule.schdulList?.at(-1)?.classDe ?? schedule.classEndDe;

export const isCancelled = ({ resveSttus }: EnrolmentRow) => ['RE02', 'RE03', 'RE04'].includes(resveSttus);

/** Booked, and its last day isn't past. */
export function isCurrent(enrolment: EnrolmentRow) {
  const schedule = find(db.schedules, 'schdulNo', enrolment.schdulNo);
  return enrolment.resveSttus === 'RE01' && schedule !== undefined && lastDay(schedule) >= day();
}

export const placesLeft = ({ classNo, fixNo }: ClassRow) =>
  fixNo - db.enrolments.filter((booked) => booked.classNo === classNo && booked.resveSttus === 'RE01').length;

export const slotsOf = ({ classNo }: ClassRow) => db.schedules.filter((schedule) => schedule.classNo === classNo);

/** Who gives these slots, each teacher once. */
export const teachersIn = (slots: ScheduleRow[]) =>
  [...new Set(slots.map((slot) => slot.instrctrNo))].flatMap(
    (instrctrNo) => find(db.teachers, 'instrctrNo', instrctrNo) ?? [],
  );

/** The slot that a class order books. */
export const firstSlot = ({ classNo }: ClassRow) => get(db.schedules, 'classNo', classNo);

/** A class of a directly run centre: the only ones that are ordered one by one. */
export const centreClass = (classNo: string) =>
  get(
    db.classes.filter((lesson) => lesson.classTy1 === 'CL05'),
    'classNo',
    classNo,
    '존재하지 않는 수업입니다.',
  );

/** Why a class can't be ordered ('' when there is no reason to show), or nothing when it can. */
export function orderRefusal(lesson: ClassRow): string | undefined {
  if (lesson.refusal !== undefined) return lesson.refusal;
  if (lesson.resveAt === 'N') return '예약이 마감된 수업입니다.';
  if (slotsOf(lesson).every((slot) => lastDay(slot) < day())) return '종료된 수업입니다.';
  return placesLeft(lesson) > 0 ? undefined : '정원이 마감된 수업입니다.';
}
