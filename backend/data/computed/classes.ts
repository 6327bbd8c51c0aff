import type { ClassRow, EnrolmentRow, ScheduleRow } from '../classes';
import { day, find, get } from '../helpers';
import { db } from '../tables';

export const firstDay = (schedule: ScheduleRow) =>
  schedule.classDe ?? schedule.schdulList?.[0]?.classDe ?? schedule.classBeginDe;
export const lastDay = (schedule: ScheduleRow) =>
  schedule.classDe ?? schedule.schdulList?.at(-1)?.classDe ?? schedule.classEndDe;

export const isCancelled = ({ resveSttus }: EnrolmentRow) => ['RE02', 'RE03', 'RE04'].includes(resveSttus);

/** Booked and not over yet. */
export function isCurrent(enrolment: EnrolmentRow) {
  const schedule = find(db.schedules, 'schdulNo', enrolment.schdulNo);
  return enrolment.resveSttus === 'RE01' && schedule !== undefined && lastDay(schedule) >= day();
}

export const placesLeft = ({ classNo, fixNo }: ClassRow) =>
  fixNo - db.enrolments.filter((booked) => booked.classNo === classNo && booked.resveSttus === 'RE01').length;

export const slotsOf = ({ classNo }: ClassRow) => db.schedules.filter((schedule) => schedule.classNo === classNo);

/** The teachers of these slots, without repetitions. */
export const teachersIn = (slots: ScheduleRow[]) =>
  [...new Set(slots.map((slot) => slot.instrctrNo))].flatMap(
    (instrctrNo) => find(db.teachers, 'instrctrNo', instrctrNo) ?? [],
  );

/** The slot that a class order books. */
export const firstSlot = ({ classNo }: ClassRow) => get(db.schedules, 'classNo', classNo);

/** Finds a class of a directly run centre. Only these can be put into the cart and into a class order. */
export const centreClass = (classNo: string) =>
  get(
    db.classes.filter((classRow) => classRow.classTy1 === 'CL05'),
    'classNo',
    classNo,
    '존재하지 않는 수업입니다.',
  );

export const isOpen = (classRow: ClassRow) => classRow.resveAt === 'Y' && placesLeft(classRow) > 0;

export const isEnrolled = ({ classNo }: ClassRow, chldrnNo: number) =>
  db.enrolments.some(
    (booked) => booked.classNo === classNo && booked.chldrnNos.includes(chldrnNo) && !isCancelled(booked),
  );

/** Why a class can't be booked, for anybody or for these children; `undefined` if it can. */
export function bookingRefusal(classRow: ClassRow, chldrnNos: number[] = []): string | undefined {
  if (classRow.resveAt === 'N') return '예약이 마감된 수업입니다.';
  if (slotsOf(classRow).every((slot) => lastDay(slot) < day())) return '종료된 수업입니다.';
  // All home classes at the same hour share one row, whatever their day and teacher. So it is never full, and a child
  // can be in it several times.
  if (classRow.classTy1 === 'CL04') return undefined;
  if (chldrnNos.some((chldrnNo) => isEnrolled(classRow, chldrnNo))) return '이미 등록된 수업입니다.';
  if (new Set(chldrnNos).size < chldrnNos.length) return '한 자녀에게 같은 수업을 두 번 예약할 수 없습니다.';
  const left = placesLeft(classRow);
  if (left <= 0) return '정원이 마감된 수업입니다.';
  return left < chldrnNos.length ? `정원이 ${left}명 남은 수업입니다.` : undefined;
}

/**
 * Like `bookingRefusal`, but also finds the row's own `refusal`, which only the last check before an order may report.
 * '' = refused without a text.
 */
export const orderRefusal = (classRow: ClassRow, chldrnNos?: number[]) =>
  classRow.refusal ?? bookingRefusal(classRow, chldrnNos);
