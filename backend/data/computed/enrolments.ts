import type { ClassCardRecord, ClassRecord, MyClassRecord } from '@/api/types';

import type { ClassReviewRow, ClassRow, EnrolmentRow, FeeRow, ScheduleRow } from '../classes';
import type { ArticleRow } from '../community';
import { day, descending, find, get, parseDay } from '../helpers';
import type { MemberRow } from '../members';
import { db } from '../tables';

import { articlesOf } from './articles';
import { firstDay, isCancelled, isCurrent, lastDay, slotsOf, teachersIn } from './classes';
import { childrenOf } from './people';

export const reservationNames: Record<EnrolmentRow['resveSttus'], string> = {
  RE01: '예약완료',
  RE02: '예약취소',
  RE03: '취소접수',
  RE04: '취소완료',
  RE05: '수강완료',
  RE06: '방문완료',
};

const feeNames: Record<NonNullable<FeeRow['resveSttus']>, string> = {
  RE01: '결제완료',
  RE03: '취소접수',
  RE04: '취소완료',
  RE07: '취소접수',
  RE08: '취소불가',
};

export function relatedRecords(enrolment: EnrolmentRow) {
  const classRow = get(db.classes, 'classNo', enrolment.classNo);
  const schedule = get(db.schedules, 'schdulNo', enrolment.schdulNo);
  const place = find(db.places, 'bcncNo', classRow.bcncNo);
  const teacher = find(db.teachers, 'instrctrNo', schedule.instrctrNo);
  return { classRow, schedule, place, teacher, fee: find(db.fees, 'resveId', enrolment.resveId) };
}

/** The teachers of the enrolled class, beginning with that of the child's own slot. A home class has only this one. */
export function teachersOf(enrolment: EnrolmentRow) {
  const { classRow, schedule } = relatedRecords(enrolment);
  return teachersIn(classRow.classTy1 === 'CL04' ? [schedule] : [schedule, ...slotsOf(classRow)]);
}

/** The member's enrolments, newest first. */
export const enrolmentsOf = (member: MemberRow) =>
  db.enrolments
    .filter((enrolment) => enrolment.mberNo === member.mberNo)
    .sort(descending((enrolment) => `${enrolment.registDt}${enrolment.resveId}`));

/** The days and times of a slot, as class cards show them. */
export const classTime = (schedule: ScheduleRow) => ({
  classDay: schedule.classDay,
  beginTime: schedule.beginTime,
  endTime: schedule.endTime,
  classBeginDe: schedule.classBeginDe,
  classEndDe: schedule.classEndDe,
  ...(schedule.classDe ? { classDe: schedule.classDe } : {}),
});

/** The child, place and time of a cart line or an order line. */
export function classCard(
  classRow: ClassRow,
  schedule: ScheduleRow,
  chldrnNos: number[],
  chldrnRemark: string,
): ClassCardRecord {
  const children = childrenOf(chldrnNos, chldrnRemark);
  const { chldrnNm, age, sexdstnNm } = children[0] ?? { chldrnNm: '', age: '', sexdstnNm: '' };
  return {
    chldrnNm,
    age,
    sexdstnNm,
    ...(children.length > 1 ? { chldrnList: children } : {}),
    fullAdres: schedule.fullAdres ?? find(db.places, 'bcncNo', classRow.bcncNo)?.fullAdres ?? '',
    ...classTime(schedule),
    ...(schedule.schdulList ? { schdulList: schedule.schdulList } : {}),
    chldrnRemark,
  };
}

export function classStatusName(enrolment: EnrolmentRow, schedule: ScheduleRow) {
  if (isCancelled(enrolment)) return '예약취소';
  if (lastDay(schedule) < day()) return '종강';
  return firstDay(schedule) <= day() ? '수업중' : '';
}

/** The state of an enrolment's teaching-aid fee; `undefined` for a class without one. */
export function feeProgress(enrolment: EnrolmentRow) {
  const { classRow, fee } = relatedRecords(enrolment);
  if (classRow.tchaidAt !== 'Y') return undefined;
  if (!fee?.resveSttus) return 'NEEDPAY';
  const transfer = db.transfers.find(
    (moved) => moved.bfchgSchdulNo === enrolment.schdulNo && enrolment.chldrnNos.includes(moved.chldrnNo),
  );
  if (transfer) return transfer.progrsStts;
  return enrolment.trnsfrAt === 'Y' ? 'REQTRN' : 'COMPTPAY';
}

/** This week's lesson in the teacher's curriculum, if there is one. */
function lessonOfTheWeek({ classYear, classSemstr }: ClassRow, schedule: ScheduleRow) {
  const days = (parseDay(day()).getTime() - parseDay(schedule.classBeginDe).getTime()) / 86_400_000;
  const week = Math.floor(Math.round(days) / 7) + 1;
  return db.curricula.find(
    (entry) =>
      entry.instrctrNo === schedule.instrctrNo &&
      entry.classYear === classYear &&
      entry.classSemstr === classSemstr &&
      entry.week === week,
  )?.tchaidNm;
}

/** The newest notice on the board of the enrolled class that the member can read. */
function newestNotice({ mberNo, schdulNo }: EnrolmentRow) {
  const isNotice = (article: ArticleRow) =>
    article.bbsTy === '1' && article.schdulNo === schdulNo && article.dspyAt === 'Y';
  const [notice] = articlesOf('M', { mberNo }, isNotice);
  return notice && { bbsNo: notice.bbsNo, bbsSj: notice.bbsSj, bbsManageNm: '공지' };
}

/** Also true after the review was deleted: a class can be reviewed only once. */
export const isClassReviewed = ({ resveId }: EnrolmentRow) =>
  db.classReviews.some((review) => review.resveId === resveId);

/** One enrolment with everything that lists and details of the member's classes show. */
export function myClassRecord(enrolment: EnrolmentRow): MyClassRecord {
  const { classRow, schedule } = relatedRecords(enrolment);
  const chldrnList = childrenOf(enrolment.chldrnNos, enrolment.chldrnRemark);
  return {
    resveId: enrolment.resveId,
    chldrnNo: chldrnList[0]?.chldrnNo,
    chldrnNm: chldrnList[0]?.chldrnNm,
    chldrnList,
    ...classRecord(classRow, schedule),
    classSttusNm: classStatusName(enrolment, schedule),
    progrsStts: feeProgress(enrolment),
    tchaidNm: lessonOfTheWeek(classRow, schedule),
    review: isClassReviewed(enrolment),
    bbsInfo: newestNotice(enrolment),
  };
}

/** The part of `MyClassRecord` that needs no enrolment. */
export function classRecord(classRow: ClassRow, schedule: ScheduleRow): ClassRecord {
  const place = find(db.places, 'bcncNo', classRow.bcncNo);
  const teacher = find(db.teachers, 'instrctrNo', schedule.instrctrNo);
  return {
    schdulNo: schedule.schdulNo,
    ...classTime(schedule),
    ...(classRow.classTy1 === 'CL04' && schedule.schdulList
      ? { schdulList: schedule.schdulList.map(({ classTme, classDe }) => ({ classTme, classDe })) }
      : {}),
    classNo: classRow.classNo,
    classNm: classRow.classNm,
    classTy1: classRow.classTy1,
    classKndNm: classRow.classKndNm,
    classYear: classRow.classYear,
    classSemstr: classRow.classSemstr,
    imageList: classRow.imageList,
    classImageList: classRow.classImageList,
    curriculumAt: classRow.curriculumAt,
    tchaidAt: classRow.tchaidAt,
    bcncNo: place?.bcncNo,
    bcncNm: place?.bcncNm,
    instrctrNo: teacher?.instrctrNo,
    instrctrNm: teacher?.instrctrNm,
    instrctrNcnm: teacher?.instrctrNcnm,
  };
}

export function feeStatusName({ resveId, resveSttus }: FeeRow) {
  if (resveSttus) return feeNames[resveSttus];
  const { schedule } = relatedRecords(get(db.enrolments, 'resveId', resveId));
  return lastDay(schedule) < day() ? '수업종료' : '결제필요';
}

/** Current enrolments whose teaching-aid fee isn't paid, the oldest first. */
export const unpaidEnrolments = (member: MemberRow) =>
  db.enrolments
    .filter(
      (enrolment) =>
        enrolment.mberNo === member.mberNo &&
        isCurrent(enrolment) &&
        db.fees.some((fee) => fee.resveId === enrolment.resveId && !fee.resveSttus),
    )
    .sort((one, other) => one.resveId - other.resveId);

/** The member's classes that can still be reviewed. */
export const classesToReview = (member: MemberRow) =>
  enrolmentsOf(member).filter((enrolment) => !isCancelled(enrolment) && !isClassReviewed(enrolment));

/** The class reviews for which `fits` is true, newest first, without deleted ones. */
export const classReviewsBy = (fits: (review: ClassReviewRow) => boolean) =>
  db.classReviews
    .filter((review) => review.useAt === 'Y' && fits(review))
    .sort(descending((review) => `${review.registDt}${review.reviewNo}`));

/** The record of a class review or, without `review`, of a class that can still be reviewed. */
export function classReviewRecord(enrolment: EnrolmentRow, review?: ClassReviewRow) {
  const { classRow, schedule, place, teacher } = relatedRecords(enrolment);
  return {
    ...(review && {
      reviewNo: review.reviewNo,
      registDt: review.registDt,
      reviewScore: review.reviewScore,
      reviewCn: review.reviewCn,
      reviewImageList: review.reviewImageList,
      reviewOptList: review.reviewOptList,
    }),
    resveId: enrolment.resveId,
    classNo: classRow.classNo,
    schdulNo: schedule.schdulNo,
    chldrnNm: childrenOf(enrolment.chldrnNos)[0]?.chldrnNm ?? '',
    bcncNm: place?.bcncNm ?? '',
    fullAdres: place?.fullAdres ?? '',
    instrctrNcnm: teacher?.instrctrNcnm ?? '',
    classNm: classRow.classNm,
    classKndNm: classRow.classKndNm,
    ...classTime(schedule),
    imageList: classRow.imageList,
  };
}
