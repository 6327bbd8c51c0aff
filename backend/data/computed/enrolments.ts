import type { ClassCardRecord, ClassRecord, MyClassRecord } from '@/api/types';

import type { ClassReviewRow, ClassRow, EnrolmentRow, FeeRow, ScheduleRow } from '../classes';
import type { ArticleRow } from '../community';
import { day, descending, find, get, readDay } from '../helpers';
import type { MemberRow } from '../members';
import { db } from '../tables';

import { articlesOf } from './articles';
import { firstDay, isCancelled, isCurrent, lastDay, slotsOf, teachersIn } from './lessons';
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

/** The records that an enrolment points to. */
export function joined(enrolment: EnrolmentRow) {
  const lesson = get(db.classes, 'classNo', enrolment.classNo);
  const schedule = get(db.schedules, 'schdulNo', enrolment.schdulNo);
  const place = find(db.places, 'bcncNo', lesson.bcncNo);
  const teacher = find(db.teachers, 'instrctrNo', schedule.instrctrNo);
  return { lesson, schedule, place, teacher, fee: find(db.fees, 'resveId', enrolment.resveId) };
}

/** The teachers of the enrolled class, that of the child's own slot first. A home class has no other. */
export function teachersOf(enrolment: EnrolmentRow) {
  const { lesson, schedule } = joined(enrolment);
  return teachersIn(lesson.classTy1 === 'CL04' ? [schedule] : [schedule, ...slotsOf(lesson)]);
}

/** The newest first. */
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
  lesson: ClassRow,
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
    fullAdres: schedule.fullAdres ?? find(db.places, 'bcncNo', lesson.bcncNo)?.fullAdres ?? '',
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

/** Where the teaching-aid fee of an enrolment stands; nothing for a class without one. */
export function feeProgress(enrolment: EnrolmentRow) {
  const { lesson, fee } = joined(enrolment);
  if (lesson.tchaidAt !== 'Y') return undefined;
  if (!fee?.resveSttus) return 'NEEDPAY';
  const transfer = db.transfers.find(
    (moved) => moved.bfchgSchdulNo === enrolment.schdulNo && enrolment.chldrnNos.includes(moved.chldrnNo),
  );
  if (transfer) return transfer.progrsStts;
  return enrolment.trnsfrAt === 'Y' ? 'REQTRN' : 'COMPTPAY';
}

/** This week's lesson in the teacher's curriculum, if there is one. */
function lessonOfTheWeek({ classYear, classSemstr }: ClassRow, schedule: ScheduleRow) {
  const days = (readDay(day()).getTime() - readDay(schedule.classBeginDe).getTime()) / 86_400_000;
  const week = Math.floor(Math.round(days) / 7) + 1;
  return db.curricula.find(
    (entry) =>
      entry.instrctrNo === schedule.instrctrNo &&
      entry.classYear === classYear &&
      entry.classSemstr === classSemstr &&
      entry.week === week,
  )?.tchaidNm;
}

/** The newest notice that the member can read on the board of a class and its slot. */
function newestNotice({ mberNo, schdulNo }: EnrolmentRow) {
  const isNotice = (article: ArticleRow) =>
    article.bbsTy === '1' && article.schdulNo === schdulNo && article.dspyAt === 'Y';
  const [notice] = articlesOf('M', { mberNo }, isNotice);
  return notice && { bbsNo: notice.bbsNo, bbsSj: notice.bbsSj, bbsManageNm: '공지' };
}

/** Also true once the review was deleted. */
export const isClassReviewed = ({ resveId }: EnrolmentRow) =>
  db.classReviews.some((review) => review.resveId === resveId);

/** One enrolment with everything that lists and details of the member's classes show. */
export function myClassRecord(enrolment: EnrolmentRow): MyClassRecord {
  const { lesson, schedule } = joined(enrolment);
  const chldrnList = childrenOf(enrolment.chldrnNos, enrolment.chldrnRemark);
  return {
    resveId: enrolment.resveId,
    chldrnNo: chldrnList[0]?.chldrnNo,
    chldrnNm: chldrnList[0]?.chldrnNm,
    chldrnList,
    ...classRecord(lesson, schedule),
    classSttusNm: classStatusName(enrolment, schedule),
    progrsStts: feeProgress(enrolment),
    tchaidNm: lessonOfTheWeek(lesson, schedule),
    review: isClassReviewed(enrolment),
    bbsInfo: newestNotice(enrolment),
  };
}

/** The part of the record above that a class has without a child. */
export function classRecord(lesson: ClassRow, schedule: ScheduleRow): ClassRecord {
  const place = find(db.places, 'bcncNo', lesson.bcncNo);
  const teacher = find(db.teachers, 'instrctrNo', schedule.instrctrNo);
  return {
    schdulNo: schedule.schdulNo,
    ...classTime(schedule),
    ...(lesson.classTy1 === 'CL04' && schedule.schdulList
      ? { schdulList: schedule.schdulList.map(({ classTme, classDe }) => ({ classTme, classDe })) }
      : {}),
    classNo: lesson.classNo,
    classNm: lesson.classNm,
    classTy1: lesson.classTy1,
    classKndNm: lesson.classKndNm,
    classYear: lesson.classYear,
    classSemstr: lesson.classSemstr,
    imageList: lesson.imageList,
    classImageList: lesson.classImageList,
    curriculumAt: lesson.curriculumAt,
    tchaidAt: lesson.tchaidAt,
    bcncNo: place?.bcncNo,
    bcncNm: place?.bcncNm,
    instrctrNo: teacher?.instrctrNo,
    instrctrNm: teacher?.instrctrNm,
    instrctrNcnm: teacher?.instrctrNcnm,
  };
}

export function feeStatusName({ resveId, resveSttus }: FeeRow) {
  if (resveSttus) return feeNames[resveSttus];
  const { schedule } = joined(get(db.enrolments, 'resveId', resveId));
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

/** The member's classes that may still be reviewed. */
export const classesToReview = (member: MemberRow) =>
  enrolmentsOf(member).filter((enrolment) => !isCancelled(enrolment) && !isClassReviewed(enrolment));

/** Undeleted class reviews, the newest first. */
export const classReviewsBy = (fits: (review: ClassReviewRow) => boolean) =>
  db.classReviews
    .filter((review) => review.useAt === 'Y' && fits(review))
    .sort(descending((review) => `${review.registDt}${review.reviewNo}`));

/** A written class review, or without one the class that waits for it. */
export function classReviewRecord(enrolment: EnrolmentRow, review?: ClassReviewRow) {
  const { lesson, schedule, place, teacher } = joined(enrolment);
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
    classNo: lesson.classNo,
    schdulNo: schedule.schdulNo,
    chldrnNm: childrenOf(enrolment.chldrnNos)[0]?.chldrnNm ?? '',
    bcncNm: place?.bcncNm ?? '',
    fullAdres: place?.fullAdres ?? '',
    instrctrNcnm: teacher?.instrctrNcnm ?? '',
    classNm: lesson.classNm,
    classKndNm: lesson.classKndNm,
    ...classTime(schedule),
    imageList: lesson.imageList,
  };
}
