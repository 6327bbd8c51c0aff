import {
  firstSlot,
  isEnrolled,
  isOpen,
  lastDay,
  orderRefusal,
  placesLeft,
  slotsOf,
  teachersIn,
} from '../data/computed/lessons';
import { classTime } from '../data/computed/enrolments';
import { homeClassNo, homeOffers, homePrice } from '../data/computed/homeClasses';
import { isPicked, ownChild, teacherRecord } from '../data/computed/people';
import { stepMission } from '../data/changes';
import type { ClassRow, ScheduleRow } from '../data/classes';
import { flag, format, get, hasWords, now, nth, page, readDay, same } from '../data/helpers';
import type { MemberRow } from '../data/members';
import type { HomeOfferRow } from '../data/places';
import { db, nextNo } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import type { Routes } from './route';

/** Whether a class fits the filter form: weekdays, a period that it touches, hours that hold it, words of its name. */
export function fitsFilter(input: Input, { classNm }: ClassRow, schedule: ScheduleRow) {
  const digits = (name: string) => input.text(name).replace(/\D/g, '');
  const days = input.texts('srchDay');
  const { beginTime, endTime = beginTime } = schedule;
  return (
    (!days.length || days.includes(schedule.classDay.trim())) &&
    (!digits('srchBeginDe') || lastDay(schedule) >= digits('srchBeginDe')) &&
    (!digits('srchEndDe') || schedule.classBeginDe <= digits('srchEndDe')) &&
    (!input.text('srchBeginTime') || beginTime >= input.text('srchBeginTime')) &&
    (!input.text('srchEndTime') || endTime <= input.text('srchEndTime')) &&
    hasWords(input.text('srchNm'), classNm)
  );
}

/** The classes that a directly run centre offers, each with its first slot. */
const centreClasses = (input: Input) =>
  db.classes.flatMap((lesson) => {
    const [schedule] = slotsOf(lesson);
    const isOfCentre = lesson.classTy1 === 'CL05' && same(lesson.bcncNo, input.need('bcncNo'));
    return isOfCentre && schedule ? [{ lesson, schedule }] : [];
  });

const centreClassCard = ({ lesson, schedule }: { lesson: ClassRow; schedule: ScheduleRow }) => ({
  classNo: lesson.classNo,
  classImageList: lesson.classImageList,
  classKndNm: lesson.classKndNm,
  classNm: lesson.classNm,
  ...classTime(schedule),
  purchsChnnlAt: lesson.purchsChnnlAt,
  purchsChnnlLink: lesson.purchsChnnlLink,
});

function centreClassDetail(lesson: ClassRow, member?: MemberRow) {
  return {
    ...centreClassCard({ lesson, schedule: firstSlot(lesson) }),
    bcncNo: lesson.bcncNo,
    classBassNotice: lesson.classBassNotice,
    classPdSeNm: lesson.classPdSeNm,
    promotion: lesson.promotion,
    slePc: lesson.slePc,
    purchsPc: lesson.slePc - lesson.dscntPc,
    firstClassDe: lesson.firstClassDe,
    beffatRceptAt: lesson.beffatRceptAt,
    rceptAt: lesson.rceptAt,
    classMberOverAt: flag(placesLeft(lesson) <= 0),
    beffatRceptBeginDe: lesson.beffatRceptBeginDe,
    beffatRceptEndDe: lesson.beffatRceptEndDe,
    rceptBeginDe: lesson.rceptBeginDe,
    rceptEndDe: lesson.rceptEndDe,
    instrctrList: teachersIn(slotsOf(lesson)).map(teacherRecord),
    classNotice: lesson.classNotice,
    classAtent: lesson.classAtent,
    resveAt: flag(isOpen(lesson)),
    btnText: lesson.btnText || (isOpen(lesson) ? '' : '접수마감'),
    pickAt: flag(isPicked(member, 'C', lesson.classNo)),
  };
}

/** The days and hours of several teachers in one calendar. */
function calendar(offers: HomeOfferRow[]) {
  const dates = new Map<string, Map<number, number | string>>();
  for (const { resveDt, times } of offers.flatMap((offer) => offer.days)) {
    if (!times.length) continue;
    const hours = dates.get(resveDt) ?? new Map<number, number | string>();
    for (const time of times) hours.set(Number(time), time);
    dates.set(resveDt, hours);
  }
  return [...dates]
    .sort(([one], [other]) => one.localeCompare(other))
    .map(([ylHomeResveDt, hours]) => ({ ylHomeResveDt, ylHomeResveTime: [...hours.values()] }));
}

const codeClass = (input: Input) =>
  get(
    db.classes.filter((lesson) => lesson.codeAt === 'Y'),
    'classNo',
    input.need('classNo').trim(),
    '등록할 수 없는 수업코드입니다.',
  );

/** A code of type "OFF" belongs to one slot, the last; any other leaves the choice. */
const slotOfCode = (lesson: ClassRow) => nth(slotsOf(lesson), lesson.codeType === 'OFF' ? -1 : 0);

function codeInfo(lesson: ClassRow) {
  const { classDay, beginTime, endTime = '', instrctrNo } = slotOfCode(lesson);
  const place = get(db.places, 'bcncNo', lesson.bcncNo);
  const teacher = get(db.teachers, 'instrctrNo', instrctrNo);
  return {
    classNo: lesson.classNo,
    codeType: lesson.codeType,
    lrnMberNo: lesson.lrnMberNo,
    classInfo: {
      classNm: lesson.classNm,
      bcncNo: place.bcncNo,
      bcncNm: place.bcncNm,
      fullAdres: place.fullAdres,
      instrctrNo: teacher.instrctrNo,
      instrctrNcnm: teacher.instrctrNcnm,
      instrctrNm: teacher.instrctrNm,
      classDay,
      beginTime,
      endTime,
      list: { instrctrImage: teacher.instrctrImage },
    },
    list: [
      {
        instrctrTimeList: slotsOf(lesson).map((slot) => ({
          classDay: slot.classDay.trim(),
          beginTime: slot.beginTime,
          endTime: slot.endTime,
          schdulNo: slot.schdulNo,
        })),
      },
    ],
  };
}

/** Who takes a class by code is a premium member until its last day, or longer if that was so before. */
function raiseGrade(member: MemberRow, last: string) {
  const until = format(readDay(last), 'yyyy.MM.dd');
  if (member.applcGradCode === 'AP03' && member.gradEndDt >= until) return;
  if (member.applcGradCode !== 'AP03' || !member.gradBeginDt) member.gradBeginDt = now('yyyy.MM.dd');
  member.applcGradCode = 'AP03';
  member.gradEndDt = until;
}

export const booking = {
  'GET /v1/ylsearch/droper-class-list': ({ input }) =>
    page(
      input,
      centreClasses(input).filter(({ lesson, schedule }) => fitsFilter(input, lesson, schedule)),
      centreClassCard,
    ),
  'GET /v1/ylsearch/droper-class-detail': ({ input, member }) => {
    const classes = centreClasses(input).map(({ lesson }) => lesson);
    return centreClassDetail(get(classes, 'classNo', input.need('classNo'), '존재하지 않는 수업입니다.'), member);
  },
  'GET /v1/ylsearch/instrctr-curriculum-list': ({ input }) => {
    const [instrctrNo, year, semester] = [input.need('instrctrNo'), input.text('classYear'), input.text('classSemstr')];
    return db.curricula
      .filter(
        (week) =>
          same(week.instrctrNo, instrctrNo) &&
          (!year || week.classYear === year) &&
          (!semester || week.classSemstr === semester),
      )
      .sort((one, other) => one.week - other.week);
  },

  'GET /v1/ylhome/home-resve-dt': ({ input }) => {
    const wish = { areaCode: input.need('homeAreaCode'), instrctrNo: input.text('instrctrNo') };
    const ylHomeCnts = [...new Set(homeOffers(wish).flatMap((offer) => offer.counts))].sort(
      (one, other) => one - other,
    );
    const ylHomeDtList = ylHomeCnts.map((ylHomeCnt) => ({
      ylHomeCnt,
      ylHomeResvePosblDtList: calendar(homeOffers({ ...wish, resveCnt: ylHomeCnt })),
    }));
    return { ylHomeCnts, ylHomeDtList };
  },
  'GET /v1/ylhome/home-instrctr-list': ({ input }) => {
    const isDated = input.text('selectTy') === 'D';
    const offers = homeOffers({
      areaCode: input.need('homeAreaCode'),
      ...(isDated && {
        resveCnt: input.whole('resveCnt'),
        resveBeginDe: input.need('resveBeginDe'),
        resveTime: input.need('resveTime'),
      }),
    });
    return offers
      .map(({ instrctrNo }) => get(db.teachers, 'instrctrNo', instrctrNo))
      .filter((teacher) => hasWords(input.text('srchwrd'), teacher.instrctrNcnm, teacher.instrctrNm))
      .map(teacherRecord);
  },
  'GET /v1/ylhome/home-resve-pc': ({ input }) => ({
    ylHomeResvePc: homePrice(input.whole('homeChldrnCnt'), input.whole('homeTmeCnt')),
  }),
  'GET /v1/ylhome/home-find-class': ({ input }) => ({
    classNo: homeClassNo({
      instrctrNo: input.need('instrctrNo'),
      resveBeginDe: input.need('resveBeginDe'),
      resveTime: input.need('resveTime'),
    }),
  }),
  // No screen asks; the days above say whether a lesson can be had.
  'GET /v1/ylhome/home-resve-at': () => true,

  'POST /v1/my/classinfo-get': ({ input }) => codeInfo(codeClass(input)),
  'GET /v1/tchaid/tchaid-at-get': ({ input }) => {
    const lesson = get(db.classes, 'classNo', input.need('classNo'), '존재하지 않는 수업입니다.');
    return { tchaidAt: lesson.tchaidAt, tchaidNm: lesson.tchaidNm, tchaidPc: lesson.tchaidPc };
  },
  'POST /v1/my/classinfo-save': ({ input, member }) => {
    const lesson = codeClass(input);
    const { chldrnNo } = ownChild(member, input.need('chldrnNo'));
    const slots = lesson.codeType === 'OFF' ? [slotOfCode(lesson)] : slotsOf(lesson);
    const slot = get(slots, 'schdulNo', input.need('schdulNo'), '수업 시간을 다시 선택해 주세요.');
    if (lesson.codeType === 'OFF' && !same(lesson.lrnMberNo, input.text('lrnMberNo'))) {
      refuse(400, '등록할 수 없는 수업코드입니다.');
    }
    const isSpent = lesson.codeType === 'OFF' && db.enrolments.some((booked) => booked.schdulNo === slot.schdulNo);
    const refusal = isEnrolled(lesson, chldrnNo)
      ? '이미 등록된 수업입니다.'
      : isSpent
        ? '이미 사용된 수업코드입니다.'
        : orderRefusal(lesson);
    if (refusal !== undefined) refuse(400, refusal || '등록할 수 없는 수업입니다.');

    const registDt = now('yyyy-MM-ddTHH:mm:ss');
    const resveId = nextNo();
    db.enrolments.push({
      resveId,
      mberNo: member.mberNo,
      chldrnNos: [chldrnNo],
      classNo: lesson.classNo,
      schdulNo: slot.schdulNo,
      resveSttus: 'RE01',
      chldrnRemark: '',
      registDt,
      trnsfrAt: 'N',
      atend: [],
    });
    if (lesson.tchaidAt === 'Y') db.fees.push({ orderId: `T${resveId}`, resveId, registDt, cancelPosblAt: 'N' });
    raiseGrade(member, lastDay(slot));
    stepMission(member.mberNo, 'MISN14');
    return true;
  },
} satisfies Partial<Routes>;
