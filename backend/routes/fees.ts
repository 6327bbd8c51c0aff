import type { FeePaymentEntry, FeeOrderDetail } from '@/api/classes';

import { feeProgress, feeStatusName, joined } from '../data/computed/enrolments';
import { isCurrent } from '../data/computed/lessons';
import { age, childrenOf, codeName, ownChild } from '../data/computed/people';
import type { EnrolmentRow, FeeRow, ScheduleRow } from '../data/classes';
import { descending, find, get, hasWords, now, page, periodOf, same } from '../data/helpers';
import type { MemberRow } from '../data/members';
import { db } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import { ownEnrolment } from './mypage';
import type { Routes } from './route';

/** The reason in the member's own words. */
const ownWords = 'TCC03';

const reasons = () => db.codes.filter((code) => code.upperCodeId === 'TCHAID_CANCL');

const enrolmentOf = ({ resveId }: FeeRow) => get(db.enrolments, 'resveId', resveId);

const feesOf = (member: MemberRow) => db.fees.filter((fee) => enrolmentOf(fee).mberNo === member.mberNo);

const ownFee = (input: Input, member: MemberRow) =>
  get(feesOf(member), 'orderId', input.need('orderId'), '존재하지 않는 주문입니다.');

/** Class, place, teacher and time, as every record here names them. */
function classInfo(schedule: ScheduleRow, instrctrNo = schedule.instrctrNo) {
  const { classNm, bcncNo } = get(db.classes, 'classNo', schedule.classNo);
  const teacher = find(db.teachers, 'instrctrNo', instrctrNo);
  return {
    classNm,
    bcncNm: find(db.places, 'bcncNo', bcncNo)?.bcncNm ?? '',
    instrctrNm: teacher?.instrctrNm ?? '',
    instrctrNcnm: teacher?.instrctrNcnm ?? '',
    classDay: schedule.classDay.trim(),
    beginTime: schedule.beginTime,
    endTime: schedule.endTime ?? '',
  };
}

function feeEntry(fee: FeeRow): FeePaymentEntry {
  const enrolment = enrolmentOf(fee);
  const { lesson, schedule } = joined(enrolment);
  return {
    ...classInfo(schedule),
    orderId: fee.orderId,
    registDt: fee.registDt,
    classNo: lesson.classNo,
    schdulNo: schedule.schdulNo,
    purchsPc: lesson.tchaidPc,
    resveSttus: fee.resveSttus,
    resveSttusNm: feeStatusName(fee),
    cancelPosblAt: fee.cancelPosblAt,
    chldrnList: childrenOf(enrolment.chldrnNos, enrolment.chldrnRemark),
  };
}

function feeDetail(fee: FeeRow): FeeOrderDetail {
  const { lesson, schedule } = joined(enrolmentOf(fee));
  const { registDt, resveSttus, refndPc, canclRqestDt, canclCode, canclMssage } = fee;
  return {
    registDt,
    classList: [
      {
        ...classInfo(schedule),
        purchsPc: lesson.tchaidPc,
        resveSttus,
        refndPc,
        canclRqestDt,
        canclCode,
        ...(canclCode && { canclName: codeName('TCHAID_CANCL', canclCode) }),
        canclMssage,
      },
    ],
    canclMassgeList: reasons().map(({ codeId, codeNm }) => ({ codeId, codeNm })),
  };
}

/** A slot of a class that this teacher gives; a class may have several teachers. */
function slotOf(input: Input, when: 'bfchg' | 'aftch') {
  const classNo = input.whole(`${when}ClassNo`);
  const slots = db.schedules.filter((slot) => slot.classNo === classNo);
  const slot = get(slots, 'schdulNo', input.whole(`${when}SchdulNo`), '존재하지 않는 수업입니다.');
  const instrctrNo = input.whole(`${when}InstrctrNo`);
  // The class before is named with any of its teachers, the one after with that of the slot.
  const teachers = when === 'bfchg' ? slots.map((other) => other.instrctrNo) : [slot.instrctrNo];
  if (!teachers.includes(instrctrNo)) refuse(400, '담당 선생님을 확인해 주세요.');
  return { classNo, schdulNo: slot.schdulNo, instrctrNo };
}

const transferOf = (chldrnNo: unknown, classNo: unknown, schdulNo: unknown) =>
  db.transfers.find(
    (transfer) =>
      same(transfer.chldrnNo, chldrnNo) &&
      same(transfer.bfchgClassNo, classNo) &&
      same(transfer.bfchgSchdulNo, schdulNo),
  );

const isWith = (enrolment: EnrolmentRow, chldrnNo: number) => enrolment.chldrnNos.includes(chldrnNo);

/** Teaching-aid fees, moving them to another class, and souvenirs. */
export const fees = {
  'GET /v1/mypage/my-tchaid-order-list': ({ input, member }) => {
    const isAsked = periodOf(input);
    const found = feesOf(member)
      .filter((fee) => isAsked(fee.registDt))
      .sort(descending((fee) => `${fee.registDt}${fee.orderId}`));
    return page(input, found, feeEntry);
  },
  'GET /v1/mypage/my-tchaid-order-detail': ({ input, member }) => feeDetail(ownFee(input, member)),
  'GET /v1/mypage/my-tchaid-order-cancl': ({ input, member }) => {
    const fee = ownFee(input, member);
    if (fee.resveSttus !== 'RE01' || fee.cancelPosblAt !== 'Y') refuse(400, '취소할 수 없는 교구비입니다.');
    const canclCode = get(reasons(), 'codeId', input.text('canclCode'), '취소 사유를 선택해주세요.').codeId;
    const canclMssage = canclCode === ownWords ? input.text('canclMssage') : '';
    if (canclMssage.length > 200) refuse(400, '취소 사유는 200자까지 입력할 수 있습니다.');
    const canclRqestDt = now('yyyy-MM-ddTHH:mm:ss');
    Object.assign(fee, { resveSttus: 'RE03', cancelPosblAt: 'N', canclCode, canclMssage, canclRqestDt });
    return true;
  },

  'GET /v1/ylsearch/class-cltur-list': ({ input }) =>
    db.places
      .filter(
        (place) =>
          (!input.text('placeTy') || place.placeTy === input.text('placeTy')) &&
          hasWords(input.text('srchwrd'), place.bcncNm, place.fullAdres),
      )
      .map(({ bcncNo, bcncNm, fullAdres, areaCode, tchaidAt }) => ({ bcncNo, bcncNm, fullAdres, areaCode, tchaidAt })),
  'POST /v1/mypage/my-tchaid-fee-transfer': ({ input, member }) => {
    const [before, after] = [slotOf(input, 'bfchg'), slotOf(input, 'aftch')];
    const chldrnNo = input.whole('chldrnNo');
    const enrolment = db.enrolments.find(
      (booked) => booked.mberNo === member.mberNo && booked.schdulNo === before.schdulNo && isWith(booked, chldrnNo),
    );
    if (!enrolment) return refuse(400, '존재하지 않는 수업입니다.');
    if (transferOf(chldrnNo, before.classNo, before.schdulNo)) return { duplicated: true };
    if (feeProgress(enrolment) !== 'REQTRN' || joined(enrolment).fee?.resveSttus !== 'RE01') {
      refuse(400, '교구비를 이관할 수 없는 수업입니다.');
    }
    if (get(db.classes, 'classNo', after.classNo).tchaidAt !== 'Y') refuse(400, '교구비가 없는 수업입니다.');
    db.transfers.push({
      chldrnNo,
      bfchgClassNo: before.classNo,
      bfchgSchdulNo: before.schdulNo,
      bfchgInstrctrNo: before.instrctrNo,
      aftchClassNo: after.classNo,
      aftchSchdulNo: after.schdulNo,
      aftchInstrctrNo: after.instrctrNo,
      progrsStts: 'TRN01',
    });
    return { saveAt: true };
  },
  'GET /v1/mypage/my-tchaid-fee-transfer-detail': ({ input, member }) => {
    ownEnrolment(member, input);
    const transfer = transferOf(input.need('chldrnNo'), input.need('classNo'), input.need('schdulNo'));
    if (!transfer) return refuse(400, '교구비 이관 신청 내역이 없습니다.');
    const { bfchgSchdulNo, bfchgInstrctrNo, aftchSchdulNo, aftchInstrctrNo } = transfer;
    return [
      { tag: 'BEFORE', ...classInfo(get(db.schedules, 'schdulNo', bfchgSchdulNo), bfchgInstrctrNo) },
      { tag: 'AFTER', ...classInfo(get(db.schedules, 'schdulNo', aftchSchdulNo), aftchInstrctrNo) },
    ];
  },

  'GET /v1/mypage/my-recent-class-info': ({ input, member }) => {
    const { chldrnNo } = ownChild(member, input.need('chldrnNo'));
    const history = db.enrolments.filter((enrolment) => isWith(enrolment, chldrnNo));
    if (!history.length) return undefined;
    return history.filter(isCurrent).flatMap((enrolment) => {
      const { lesson, schedule, teacher } = joined(enrolment);
      // The teacher hands the souvenir over: without one there is nobody to ask.
      if (!teacher) return [];
      const { instrctrNo } = teacher;
      return { ...classInfo(schedule), classNo: lesson.classNo, schdulNo: schedule.schdulNo, instrctrNo };
    });
  },
  'POST /v1/mypage/my-class-svenr-save': ({ input, member }) => {
    const { chldrnNo } = ownChild(member, input.need('chldrnNo'));
    const classSvenrCd = input.text('classSvenrCd');
    if (!codeName('CLASS_SVENR', classSvenrCd)) refuse(400, '기념품을 선택해주세요.');
    input.need('schdulNo', '수업을 선택해 주세요.');
    const enrolment = ownEnrolment(member, input);
    const { classNo, schdulNo } = enrolment;
    const { instrctrNo } = joined(enrolment).schedule;
    if (!isCurrent(enrolment) || !instrctrNo || !same(instrctrNo, input.text('instrctrNo'))) {
      refuse(400, '수업을 선택해 주세요.');
    }
    if (db.souvenirs.some((asked) => asked.chldrnNo === chldrnNo && asked.classSvenrCd === classSvenrCd)) {
      return { duplicated: true };
    }
    db.souvenirs.push({ chldrnNo, classSvenrCd, classNo, schdulNo, instrctrNo, reqDate: now('yyyy.MM.dd') });
    return { saveAt: true };
  },
  'GET /v1/mypage/my-class-svenr-list': ({ member }) =>
    db.souvenirs
      .flatMap((asked) => {
        const child = find(db.children, 'chldrnNo', asked.chldrnNo);
        if (child?.mberNo !== member.mberNo) return [];
        return {
          ...classInfo(get(db.schedules, 'schdulNo', asked.schdulNo), asked.instrctrNo),
          classSvenrNm: codeName('CLASS_SVENR', asked.classSvenrCd),
          reqDate: asked.reqDate,
          chldrnNm: child.chldrnNm,
          age: age(child.brthdy),
        };
      })
      .reverse(),
} satisfies Partial<Routes>;
