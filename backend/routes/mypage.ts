import { classRecord, enrolmentsOf, joined, myClassRecord, teachersOf } from '../data/computed/enrolments';
import { firstSlot, isCurrent } from '../data/computed/lessons';
import { openCoupons, productCard } from '../data/computed/mall';
import { teacherRecord } from '../data/computed/people';
import type { EnrolmentRow } from '../data/classes';
import { get, page, same } from '../data/helpers';
import type { PickRow } from '../data/home';
import type { MemberRow } from '../data/members';
import { db } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import { fitsFilter } from './booking';
import type { Routes } from './route';

/** The member's newest enrolment that all the ids of the request fit; some of them may be missing. */
export function ownEnrolment(member: MemberRow, input: Input): EnrolmentRow {
  const ids = (['resveId', 'classNo', 'schdulNo', 'chldrnNo'] as const).filter((name) => input.text(name));
  const found = enrolmentsOf(member).find((enrolment) =>
    ids.every((name) =>
      (name === 'chldrnNo' ? enrolment.chldrnNos : [enrolment[name]]).some((id) => same(id, input.text(name))),
    ),
  );
  return found && ids.length ? found : refuse(400, '존재하지 않는 수업입니다.');
}

/** The lessons so far; days off are no lessons. */
function attendance(enrolment: EnrolmentRow) {
  const { classDay, beginTime, endTime } = joined(enrolment).schedule;
  const lessons = enrolment.atend.filter((lesson) => lesson.rstdeAt === 'N');
  return {
    atendCnt: lessons.filter((lesson) => lesson.atendAt === 'Y').length,
    progrsCnt: lessons.length,
    atendList: enrolment.atend.map((lesson) => ({
      ...lesson,
      classDay,
      beginTime,
      endTime,
      classWeek: lessons.filter(({ classDe }) => classDe <= lesson.classDe).length,
    })),
  };
}

/** What the member has picked of one kind, the newest pick first. */
const picksOf = (member: MemberRow, pickTy: PickRow['pickTy']) =>
  db.picks
    .filter((pick) => pick.mberNo === member.mberNo && pick.pickTy === pickTy)
    .reverse()
    .map((pick) => pick.pickId);

/** The member's own classes, coupons and favourites. */
export const mypage = {
  'GET /v1/on/mber/payment': ({ member: { applcGradCode, totPayment } }) => ({ applcGradCode, totPayment }),

  'GET /v1/mypage/my-class-list': ({ input, member }) => {
    const isAsked = (enrolment: EnrolmentRow) => {
      const { lesson, schedule } = joined(enrolment);
      return fitsFilter(input, lesson, schedule) && (input.text('srchTy') !== 'ING' || isCurrent(enrolment));
    };
    return page(input, enrolmentsOf(member).filter(isAsked), myClassRecord);
  },
  'GET /v1/mypage/my-class-detail': ({ input, member }) => {
    const enrolment = ownEnrolment(member, input);
    return { ...myClassRecord(enrolment), instrctrList: teachersOf(enrolment).map(teacherRecord) };
  },
  'GET /v1/mypage/my-class-atend': ({ input, member }) => attendance(ownEnrolment(member, input)),

  'GET /v1/mypage/myCoupon-list': ({ input, member }) => {
    const target = input.text('promtnTrgetCode');
    const coupons = openCoupons(member).filter((coupon) => !target || coupon.promtnTrgetCode === target);
    return { ...page(input, coupons), total: coupons.length };
  },

  'GET /v1/mypage/my-pick-class-list': ({ input, member }) =>
    page(input, picksOf(member, 'C'), (id) => {
      const lesson = get(db.classes, 'classNo', id);
      return classRecord(lesson, firstSlot(lesson));
    }),
  'GET /v1/mypage/myPickProduct-list': ({ input, member }) => {
    // A hidden product has no page to open.
    const shown = picksOf(member, 'P')
      .map((id) => get(db.products, 'prductId', id))
      .filter((product) => product.dspyAt === 'Y');
    return page(input, shown, (product) => productCard(product, member));
  },
  'GET /v1/mypage/my-pick-place-list': ({ input, member }) =>
    page(input, picksOf(member, 'B'), (id) => {
      const { bcncNo, bcncNm, fullAdres, beffatResveAt, resveAt, freeExprnAt } = get(db.places, 'bcncNo', id);
      return { bcncNo, bcncNm, fullAdres, beffatResveAt, resveAt, freeExprnAt };
    }),
  'GET /v1/mypage/my-pick-instrctr-list': ({ input, member }) =>
    page(input, picksOf(member, 'T'), (id) => teacherRecord(get(db.teachers, 'instrctrNo', id))),
} satisfies Partial<Routes>;
