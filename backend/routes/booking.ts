import {
  firstSlot,
  isEnrolled,
  isOpen,
  lastDay,
  orderRefusal,
  placesLeft,
  slotsOf,
  teachersIn,
} from '../data/computed/classes';
import { classTime } from '../data/computed/enrolments';
import { homeClassNo, homeOffers, homePrice } from '../data/computed/homeClasses';
import { isPicked, ownChild, teacherRecord } from '../data/computed/people';
import { countMissionStep } from '../data/changes';
import type { ClassRow, ScheduleRow } from '../data/classes';
import { flag, format, get, hasWords, now, nth, page, parseDay, sameId } from '../data/helpers';
import type { MemberRow } from '../data/members';
import type { HomeOfferRow } from '../data/places';
import { db, nextNo } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import type { Routes } from './route';

/**
 * Whether a class matches the search filter: its weekday, a period that overlaps with it, the hours that it lies in,
 * and words of its name.
 */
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
  db.classes.flatMap((classRow) => {
    const [schedule] = slotsOf(classRow);
    const isOfCentre = classRow.classTy1 === 'CL05' && sameId(classRow.bcncNo, input.need('bcncNo'));
    return isOfCentre && schedule ? [{ classRow, schedule }] : [];
  });

const centreClassCard = ({ classRow, schedule }: { classRow: ClassRow; schedule: ScheduleRow }) => ({
  classNo: classRow.classNo,
  classImageList: classRow.classImageList,
  classKndNm: classRow.classKndNm,
  classNm: classRow.classNm,
  ...classTime(schedule),
  purchsChnnlAt: classRow.purchsChnnlAt,
  purchsChnnlLink: classRow.purchsChnnlLink,
});

function centreClassDetail(classRow: ClassRow, member?: MemberRow) {
  return {
    ...centreClassCard({ classRow, schedule: firstSlot(classRow) }),
    bcncNo: classRow.bcncNo,
    classBassNotice: classRow.classBassNotice,
    classPdSeNm: classRow.classPdSeNm,
    promotion: classRow.promotion,
    slePc: classRow.slePc,
    purchsPc: classRow.slePc - classRow.dscntPc,
    firstClassDe: classRow.firstClassDe,
    beffatRceptAt: classRow.beffatRceptAt,
    rceptAt: classRow.rceptAt,
    classMberOverAt: flag(placesLeft(classRow) <= 0),
    beffatRceptBeginDe: classRow.beffatRceptBeginDe,
    beffatRceptEndDe: classRow.beffatRceptEndDe,
    rceptBeginDe: classRow.rceptBeginDe,
    rceptEndDe: classRow.rceptEndDe,
    instrctrList: teachersIn(slotsOf(classRow)).map(teacherRecord),
    classNotice: classRow.classNotice,
    classAtent: classRow.classAtent,
    resveAt: flag(isOpen(classRow)),
    btnText: classRow.btnText || (isOpen(classRow) ? '' : '접수마감'),
    pickAt: flag(isPicked(member, 'C', classRow.classNo)),
  };
}

/** The free days and hours of several teachers in one calendar. */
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
    db.classes.filter((classRow) => classRow.codeAt === 'Y'),
    'classNo',
    input.need('classNo').trim(),
    '등록할 수 없는 수업코드입니다.',
  );

/**
 * A code of type "OFF" is for the last slot only. With other codes the parent chooses a slot, beginning with the first
 * one.
 */
const slotOfCode = (classRow: ClassRow) => nth(slotsOf(classRow), classRow.codeType === 'OFF' ? -1 : 0);

function codeInfo(classRow: ClassRow) {
  const { classDay, beginTime, endTime = '', instrctrNo } = slotOfCode(classRow);
  const place = get(db.places, 'bcncNo', classRow.bcncNo);
  const teacher = get(db.teachers, 'instrctrNo', instrctrNo);
  return {
    classNo: classRow.classNo,
    codeType: classRow.codeType,
    lrnMberNo: classRow.lrnMberNo,
    classInfo: {
      classNm: classRow.classNm,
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
        instrctrTimeList: slotsOf(classRow).map((slot) => ({
          classDay: slot.classDay.trim(),
          beginTime: slot.beginTime,
          endTime: slot.endTime,
          schdulNo: slot.schdulNo,
        })),
      },
    ],
  };
}

/**
 * Registering a class by code makes a parent a premium member until its last day. A later end of an existing membership
 * stays.
 */
function raiseGrade(member: MemberRow, last: string) {
  const until = format(parseDay(last), 'yyyy.MM.dd');
  if (member.applcGradCode === 'AP03' && member.gradEndDt >= until) return;
  if (member.applcGradCode !== 'AP03' || !member.gradBeginDt) member.gradBeginDt = now('yyyy.MM.dd');
  member.applcGradCode = 'AP03';
  member.gradEndDt = until;
}

export const booking = {
  'GET /v1/ylsearch/droper-class-list': ({ input }) =>
    page(
      input,
      centreClasses(input).filter(({ classRow, schedule }) => fitsFilter(input, classRow, schedule)),
      centreClassCard,
    ),
  'GET /v1/ylsearch/droper-class-detail': ({ input, member }) => {
    const classes = centreClasses(input).map(({ classRow }) => classRow);
    return centreClassDetail(get(classes, 'classNo', input.need('classNo'), '존재하지 않는 수업입니다.'), member);
  },
  'GET /v1/ylsearch/instrctr-curriculum-list': ({ input }) => {
    const [instrctrNo, year, semester] = [input.need('instrctrNo'), input.text('classYear'), input.text('classSemstr')];
    return db.curricula
      .filter(
        (week) =>
          sameId(week.instrctrNo, instrctrNo) &&
          (!year || week.classYear === year) &&
          (!semester || week.classSemstr === semester),
      )
      .sort((one, other) => one.week - other.week);
  },

  'GET /v1/ylhome/home-resve-dt': ({ input }) => {
    const filter = { areaCode: input.need('homeAreaCode'), instrctrNo: input.text('instrctrNo') };
    const ylHomeCnts = [...new Set(homeOffers(filter).flatMap((offer) => offer.counts))].sort(
      (one, other) => one - other,
    );
    const ylHomeDtList = ylHomeCnts.map((ylHomeCnt) => ({
      ylHomeCnt,
      ylHomeResvePosblDtList: calendar(homeOffers({ ...filter, resveCnt: ylHomeCnt })),
    }));
    return { ylHomeCnts, ylHomeDtList };
  },
  'GET /v1/ylhome/home-instrctr-list': ({ input }) => {
    const isDated = input.text('selectTy') === 'D';
    const offers = homeOffers({
      areaCode: input.need('homeAreaCode'),
      ...(isDated && {
        resveCnt: input.integer('resveCnt'),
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
    ylHomeResvePc: homePrice(input.integer('homeChldrnCnt'), input.integer('homeTmeCnt')),
  }),
  'GET /v1/ylhome/home-find-class': ({ input }) => ({
    classNo: homeClassNo({
      instrctrNo: input.need('instrctrNo'),
      resveBeginDe: input.need('resveBeginDe'),
      resveTime: input.need('resveTime'),
    }),
  }),
  // No screen uses this response: `home-resve-dt` already tells which lessons can be booked.
  'GET /v1/ylhome/home-resve-at': () => true,

  'POST /v1/my/classinfo-get': ({ input }) => codeInfo(codeClass(input)),
  'GET /v1/tchaid/tchaid-at-get': ({ input }) => {
    const classRow = get(db.classes, 'classNo', input.need('classNo'), '존재하지 않는 수업입니다.');
    return { tchaidAt: classRow.tchaidAt, tchaidNm: classRow.tchaidNm, tchaidPc: classRow.tchaidPc };
  },
  'POST /v1/my/classinfo-save': ({ input, member }) => {
    const classRow = codeClass(input);
    const { chldrnNo } = ownChild(member, input.need('chldrnNo'));
    const slots = classRow.codeType === 'OFF' ? [slotOfCode(classRow)] : slotsOf(classRow);
    const slot = get(slots, 'schdulNo', input.need('schdulNo'), '수업 시간을 다시 선택해 주세요.');
    if (classRow.codeType === 'OFF' && !sameId(classRow.lrnMberNo, input.text('lrnMberNo'))) {
      refuse(400, '등록할 수 없는 수업코드입니다.');
    }
    const isSpent = classRow.codeType === 'OFF' && db.enrolments.some((booked) => booked.schdulNo === slot.schdulNo);
    const refusal = isEnrolled(classRow, chldrnNo)
      ? '이미 등록된 수업입니다.'
      : isSpent
        ? '이미 사용된 수업코드입니다.'
        : orderRefusal(classRow);
    if (refusal !== undefined) refuse(400, refusal || '등록할 수 없는 수업입니다.');

    const registDt = now('yyyy-MM-ddTHH:mm:ss');
    const resveId = nextNo();
    db.enrolments.push({
      resveId,
      mberNo: member.mberNo,
      chldrnNos: [chldrnNo],
      classNo: classRow.classNo,
      schdulNo: slot.schdulNo,
      resveSttus: 'RE01',
      chldrnRemark: '',
      registDt,
      trnsfrAt: 'N',
      atend: [],
    });
    if (classRow.tchaidAt === 'Y') db.fees.push({ orderId: `T${resveId}`, resveId, registDt, cancelPosblAt: 'N' });
    raiseGrade(member, lastDay(slot));
    countMissionStep(member.mberNo, 'MISN14');
    return true;
  },
} satisfies Partial<Routes>;
