/*
 * Answers requests from the tables in `db`, which some handlers change in place. A fee doesn't
 * name its member: `resveId` leads to an enrolment, and from there to the member, children, class
 * and schedule, so both the ownership check and the responses follow that chain. Handlers check
 * everything first, where a failed `get`, `need` or `refuse` ends the request, and write last, so
 * a refusal leaves the tables as they were. A transfer is a row of its own and changes neither the
 * fee nor the enrolment.
 */
import type { FeePaymentEntry, FeeOrderDetail } from '@/api/classes';

import { feeProgress, feeStatusName, relatedRecords } from '../data/computed/enrolments';
import { isCurrent } from '../data/computed/classes';
import { age, childrenOf, codeName, codesOf, ownChild } from '../data/computed/people';
import type { EnrolmentRow, FeeRow, ScheduleRow } from '../data/classes';
import { descending, find, get, hasWords, now, page, periodFilter, sameId } from '../data/helpers';
import type { MemberRow } from '../data/members';
import { db } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import { ownEnrolment } from './mypage';
import type { Routes } from './route';

/** The code for a reason that the member writes herself. */
const typedReason = 'TCC03';

const reasons = () => codesOf('TCHAID_CANCL');

/**
 * Each fee must have its enrolment. `feesOf` looks up the enrolment of every fee, so one fee
 * without it would fail the lists of all members.
 */
const enrolmentOf = ({ resveId }: FeeRow) => get(db.enrolments, 'resveId', resveId);

const feesOf = (member: MemberRow) => db.fees.filter((fee) => enrolmentOf(fee).mberNo === member.mberNo);

/**
 * Searches only the member's own fees, so the order id of somebody else gets the same refusal as
 * an unknown one.
 */
const ownFee = (input: Input, member: MemberRow) =>
  get(feesOf(member), 'orderId', input.need('orderId'), '존재하지 않는 주문입니다.');

/** Class, place, teacher and time, in the fields that all responses of this file use. */
function classInfo(schedule: ScheduleRow, instrctrNo = schedule.instrctrNo) {
  // The class has to exist, but the place and teacher may be missing and then give empty strings,
  // so clients still get those fields.
  const { classNm, bcncNo } = get(db.classes, 'classNo', schedule.classNo);
  // Transfers and souvenirs pass the teacher number stored with them, so their entries keep that
  // teacher even if the slot gets another one.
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

/**
 * The price is read from the class, not from the fee, so a changed `tchaidPc` also shows in
 * entries for earlier fees.
 */
function feeEntry(fee: FeeRow): FeePaymentEntry {
  const enrolment = enrolmentOf(fee);
  const { classRow, schedule } = relatedRecords(enrolment);
  return {
    ...classInfo(schedule),
    orderId: fee.orderId,
    registDt: fee.registDt,
    classNo: classRow.classNo,
    schdulNo: schedule.schdulNo,
    purchsPc: classRow.tchaidPc,
    resveSttus: fee.resveSttus,
    resveSttusNm: feeStatusName(fee),
    cancelPosblAt: fee.cancelPosblAt,
    chldrnList: childrenOf(enrolment.chldrnNos, enrolment.chldrnRemark),
  };
}

function feeDetail(fee: FeeRow): FeeOrderDetail {
  const { classRow, schedule } = relatedRecords(enrolmentOf(fee));
  const { registDt, resveSttus, refndPc, canclRqestDt, canclCode, canclMssage } = fee;
  // Spreading a missing `canclCode` adds nothing, so `canclName` is there only for a fee with a
  // reason. The list of possible reasons is sent in either case, for the client to offer.
  return {
    registDt,
    classList: [
      {
        ...classInfo(schedule),
        purchsPc: classRow.tchaidPc,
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

/** The slot of the old class (`bfchg`) or the new class (`aftch`) when a fee is moved. */
function slotOf(input: Input, when: 'bfchg' | 'aftch') {
  // The prefix selects the fields: `bfchg` reads `bfchgClassNo`, `bfchgSchdulNo` and
  // `bfchgInstrctrNo`.
  const classNo = input.integer(`${when}ClassNo`);
  const slots = db.schedules.filter((slot) => slot.classNo === classNo);
  // Searches only the slots of the given class, so an existing slot of another class is refused.
  const slot = get(slots, 'schdulNo', input.integer(`${when}SchdulNo`), '존재하지 않는 수업입니다.');
  const instrctrNo = input.integer(`${when}InstrctrNo`);
  // For the old class, the client may send any of its teachers; for the new one, it must be the teacher of the slot.
  const teachers = when === 'bfchg' ? slots.map((other) => other.instrctrNo) : [slot.instrctrNo];
  if (!teachers.includes(instrctrNo)) refuse(400, '담당 선생님을 확인해 주세요.');
  // Returns the teacher that the client sent, who may differ from the teacher of the old slot. The
  // transfer stores this number and later shows it under `BEFORE`.
  return { classNo, schdulNo: slot.schdulNo, instrctrNo };
}

/**
 * The child, old class and old slot identify a transfer. The new class plays no part, so asking
 * again with a different target is still a duplicate.
 */
const transferOf = (chldrnNo: unknown, classNo: unknown, schdulNo: unknown) =>
  db.transfers.find(
    (transfer) =>
      sameId(transfer.chldrnNo, chldrnNo) &&
      sameId(transfer.bfchgClassNo, classNo) &&
      sameId(transfer.bfchgSchdulNo, schdulNo),
  );

const includesChild = (enrolment: EnrolmentRow, chldrnNo: number) => enrolment.chldrnNos.includes(chldrnNo);

/** Teaching-aid fees, moving them to another class, and souvenirs. */
export const fees = {
  'GET /v1/mypage/my-tchaid-order-list': ({ input, member }) => {
    const isAsked = periodFilter(input);
    // Newest first. The order id decides between fees with the same `registDt`, which keeps the
    // pages in a stable order.
    const found = feesOf(member)
      .filter((fee) => isAsked(fee.registDt))
      .sort(descending((fee) => `${fee.registDt}${fee.orderId}`));
    return page(input, found, feeEntry);
  },
  'GET /v1/mypage/my-tchaid-order-detail': ({ input, member }) => feeDetail(ownFee(input, member)),
  'GET /v1/mypage/my-tchaid-order-cancl': ({ input, member }) => {
    const fee = ownFee(input, member);
    // Cancelling sets `RE03` and `N`, so a second request for the same fee ends here.
    if (fee.resveSttus !== 'RE01' || fee.cancelPosblAt !== 'Y') refuse(400, '취소할 수 없는 교구비입니다.');
    const canclCode = get(reasons(), 'codeId', input.text('canclCode'), '취소 사유를 선택해주세요.').codeId;
    // Text sent with any other reason is dropped. A text of exactly 200 characters still passes
    // the check below.
    const canclMssage = canclCode === typedReason ? input.text('canclMssage') : '';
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
    const chldrnNo = input.integer('chldrnNo');
    // The slot number is enough here, because `slotOf` has already tied it to the class. One
    // enrolment can hold several children, so the child must be among them.
    const enrolment = db.enrolments.find(
      (booked) =>
        booked.mberNo === member.mberNo && booked.schdulNo === before.schdulNo && includesChild(booked, chldrnNo),
    );
    // The `return` lets TypeScript treat `enrolment` as defined from here on.
    if (!enrolment) return refuse(400, '존재하지 않는 수업입니다.');
    // Has to come before the progress check: a recorded transfer moves the progress on to `TRN01`,
    // so a repeated request would be refused instead of being reported as a duplicate.
    if (transferOf(chldrnNo, before.classNo, before.schdulNo)) return { duplicated: true };
    // An enrolment without a fee gives `undefined` here and is refused too.
    if (feeProgress(enrolment) !== 'REQTRN' || relatedRecords(enrolment).fee?.resveSttus !== 'RE01') {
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
    // Called for its check alone. `transferOf` doesn't look at the member, so this call ties the
    // request to a class of her own.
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
    const history = db.enrolments.filter((enrolment) => includesChild(enrolment, chldrnNo));
    // Without any enrolment the answer has no body, while a child with only past ones gets an
    // empty list. Clients can tell the two apart.
    if (!history.length) return undefined;
    return history.filter(isCurrent).flatMap((enrolment) => {
      const { classRow, schedule, teacher } = relatedRecords(enrolment);
      // The teacher hands over the souvenir, so a class without a teacher can't be chosen.
      if (!teacher) return [];
      const { instrctrNo } = teacher;
      return { ...classInfo(schedule), classNo: classRow.classNo, schdulNo: schedule.schdulNo, instrctrNo };
    });
  },
  'POST /v1/mypage/my-class-svenr-save': ({ input, member }) => {
    const { chldrnNo } = ownChild(member, input.need('chldrnNo'));
    const classSvenrCd = input.text('classSvenrCd');
    // An unknown code has no name, so looking up the name also checks the code.
    if (!codeName('CLASS_SVENR', classSvenrCd)) refuse(400, '기념품을 선택해주세요.');
    input.need('schdulNo', '수업을 선택해 주세요.');
    const enrolment = ownEnrolment(member, input);
    const { classNo, schdulNo } = enrolment;
    const { instrctrNo } = relatedRecords(enrolment).schedule;
    // Accepts just what the list of recent classes offers: a current class, with the teacher of
    // its slot.
    if (!isCurrent(enrolment) || !instrctrNo || !sameId(instrctrNo, input.text('instrctrNo'))) {
      refuse(400, '수업을 선택해 주세요.');
    }
    // The limit is for each child and souvenir, whatever the class. A child who has `CSV001` can't
    // get it again through another class, but can still ask for `CSV002`.
    if (db.souvenirs.some((asked) => asked.chldrnNo === chldrnNo && asked.classSvenrCd === classSvenrCd)) {
      return { duplicated: true };
    }
    // Rows are appended in the order of the requests; the list route reverses a copy of them to
    // show the newest first.
    db.souvenirs.push({ chldrnNo, classSvenrCd, classNo, schdulNo, instrctrNo, reqDate: now('yyyy.MM.dd') });
    return { saveAt: true };
  },
  'GET /v1/mypage/my-class-svenr-list': ({ member }) =>
    db.souvenirs
      .flatMap((asked) => {
        // A souvenir names only the child, so its member is found through the child. If the child
        // no longer exists, the comparison below fails and the row is left out.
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
