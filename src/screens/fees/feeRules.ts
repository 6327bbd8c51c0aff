import type { FeeOrderDetail, FeePaymentEntry } from '@/api/classes';
import type { ChildRecord } from '@/api/types';
import { ReservationStatusCode } from '@/base/constants';
import { YesNo } from '@/base/utils';
import { rules, validation } from '@/base/validation';

/** "2021.03.05", from its parts or from the whole date. */
export function birthDate({ brthdy, brthdy1, brthdy2, brthdy3 }: Partial<ChildRecord>) {
  const parts = [brthdy1 || brthdy?.slice(0, 4), brthdy2 || brthdy?.slice(4, 6), brthdy3 || brthdy?.slice(6, 8)];
  return parts.filter(Boolean).join('.');
}

/** The payment service takes no blanks and signs in a name. */
export function buyerName({ mberNcnm, mberNm }: { mberNcnm?: string | null; mberNm?: string | null }) {
  if (!mberNcnm) return mberNm ?? '';
  return validation(mberNcnm, rules.nickName) ? mberNcnm.replace(/[ !-/:-@[-`{-~]/g, '') : mberNcnm;
}

/** The reason for a cancellation that the parent writes. */
export const OWN_WORDS = 'TCC03';

/** States of a fee that other orders don't have. */
const REVIEWED_TOO = 'RE07';
const REFUSED = 'RE08';
const { Reservation, CancelRequest, Canceled } = ReservationStatusCode;

const isUnderReview = (state: string | undefined) => state === CancelRequest || state === REVIEWED_TOO;

export type FeeAction = {
  label: string;
  look: 'main' | 'black' | 'gray' | 'faint' | 'plain';
  /** What a tap on the card opens; nothing for most. */
  opens?: 'payment' | 'request' | 'detail';
  /** The card takes no tap and shows no arrow. */
  isStill?: boolean;
};

/** What the history says of a fee, and what can be done about it. */
export function feeAction({
  resveSttus,
  resveSttusNm,
  cancelPosblAt,
}: Partial<Pick<FeePaymentEntry, 'resveSttus' | 'resveSttusNm' | 'cancelPosblAt'>>): FeeAction {
  if (resveSttusNm === '수업종료') return { label: '결제불가', look: 'gray' };
  if (!resveSttus) return { label: '결제하기', look: 'main', opens: 'payment' };
  if (resveSttus === Reservation) {
    return YesNo(cancelPosblAt)
      ? { label: '결제 취소 접수', look: 'black', opens: 'request' }
      : { label: '결제완료', look: 'gray', isStill: true };
  }
  if (isUnderReview(resveSttus)) return { label: '결제 취소 접수 확인중', look: 'gray', opens: 'detail' };
  if (resveSttus === Canceled) return { label: '취소완료', look: 'gray', opens: 'detail' };
  if (resveSttus === REFUSED) return { label: '취소불가', look: 'faint', opens: 'detail' };
  return { label: '', look: 'plain' };
}

/** How a request to cancel a fee stands. */
export function cancellation({ resveSttus, refndPc, purchsPc }: Partial<FeeOrderDetail['classList'][number]>) {
  const isCancelled = resveSttus === Canceled;
  const isRefused = resveSttus === REFUSED;
  const state = isUnderReview(resveSttus)
    ? '결제 취소 접수 확인 중'
    : isCancelled
      ? refndPc === purchsPc
        ? '취소 완료'
        : '부분 취소'
      : isRefused
        ? '취소 불가'
        : '';
  return { state, isRefused, isRefunded: isCancelled, isUnderWay: isCancelled || isUnderReview(resveSttus) };
}
