import { randomBytes } from 'node:crypto';

import { format, get } from '../data/helpers';
import type { CertificationRow, MemberRow } from '../data/members';
import { db } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import type { Routes } from './route';

/** The stand-in sends no text messages, so this is the code for every phone number. */
const code = '123456';
const minute = 60_000;
const requestsPerDay = 10;
const accountsPerNumber = 5;

/** Phone numbers that always have the same result, so that every state can be tested. */
const testNumbers: Record<string, { code?: number; seconds?: number; count?: number }> = {
  '01061000610': { code: 610 },
  '01055550005': { code: 614 },
  '01055550006': { count: 5 },
  '01000000005': { seconds: 5 },
  '01000000000': { seconds: -60 },
};

export const phoneNumber = (input: Input) => {
  const number = input.text('moblphonNo').replace(/\s/g, '');
  return /^01\d{8,9}$/.test(number) ? number : refuse(400, '휴대폰 번호를 바르게 입력해주세요.');
};

export const accountsWith = (moblphonNo: string) =>
  db.members.filter((member) => !member.sttus && member.moblphonNo === moblphonNo);

/** Refuses a phone number that already has as many accounts as allowed. */
export function checkAccountLimit(moblphonNo: string) {
  if (accountsWith(moblphonNo).length >= accountsPerNumber) refuse(614);
}

function send(input: Input, moblphonNo: string) {
  const { code: refusal, seconds = 180 } = testNumbers[moblphonNo] ?? {};
  const today = new Date().toDateString();
  const earlier = db.certifications.filter((sent) => sent.moblphonNo === moblphonNo);
  const ofToday = earlier.filter((sent) => new Date(sent.sent).toDateString() === today);
  if (refusal) refuse(refusal);
  if (ofToday.length >= requestsPerDay) refuse(610);

  for (const sent of earlier) sent.ended = true;
  const certification: CertificationRow = {
    authKey: randomBytes(12).toString('hex'),
    moblphonNo,
    mberId: input.text('mberId'),
    authNo: code,
    sent: Date.now(),
    expires: Date.now() + seconds * 1000,
    resStamp: randomBytes(24).toString('hex'),
    confirmed: 0,
    ended: false,
  };
  db.certifications.push(certification);
  return {
    authKey: certification.authKey,
    expiredDate: format(new Date(certification.expires), 'yyyy-MM-dd HH:mm:ss'),
    resStamp: certification.resStamp,
  };
}

/**
 * The certification of a phone number, if it was confirmed in the last ten minutes. The caller sets `confirmed` to 0
 * once it has used it.
 */
export const confirmedCertification = (moblphonNo: string): CertificationRow =>
  db.certifications.findLast((sent) => sent.moblphonNo === moblphonNo && sent.confirmed > Date.now() - 10 * minute) ??
  refuse(400, '휴대폰 인증을 먼저 해주세요.');

/** The certification for a new password. Once confirmed it doesn't expire, since typing a password can take long. */
export const passwordCertification = (input: Input, member: MemberRow): CertificationRow =>
  db.certifications.find(
    (sent) =>
      sent.confirmed > 0 &&
      sent.resStamp === input.text('resStamp') &&
      sent.mberId === member.mberId &&
      sent.moblphonNo === phoneNumber(input),
  ) ?? refuse(400, '인증 정보가 올바르지 않습니다. 다시 인증해 주세요.');

export const certification = {
  'POST /v1/authno/send-authno-join': ({ input }) => {
    const moblphonNo = phoneNumber(input);
    const { count: beforeMberCnt = accountsWith(moblphonNo).length } = testNumbers[moblphonNo] ?? {};
    if (!testNumbers[moblphonNo]) checkAccountLimit(moblphonNo);
    return { ...send(input, moblphonNo), beforeMberCnt };
  },
  'POST /v1/authno/send-authno': ({ input }) => {
    const moblphonNo = phoneNumber(input);
    const mberId = input.text('mberId');
    // Without an id, the phone number may be new: a member may want to change to it.
    if (mberId && !accountsWith(moblphonNo).some((member) => member.mberId === mberId)) refuse(601);
    return { ...send(input, moblphonNo), beforeMberCnt: accountsWith(moblphonNo).length };
  },
  'POST /v1/authno/set-authno': ({ input }) => {
    const sent = get(db.certifications, 'authKey', input.need('authKey'), '인증번호를 다시 요청해 주세요.');
    if (sent.ended) refuse(400, '인증번호를 다시 요청해 주세요.');
    if (sent.expires < Date.now()) refuse(400, '인증시간이 만료되었습니다.');
    if (sent.authNo !== input.text('authNo')) refuse(612);
    sent.confirmed = Date.now();
    return { authKey: sent.authKey };
  },
  'POST /v1/help/id-find': ({ input }) => {
    const moblphonNo = phoneNumber(input);
    confirmedCertification(moblphonNo).confirmed = 0;
    return accountsWith(moblphonNo).map(({ mberId, sbscrbDe, snsMberTy }) => ({
      ...(mberId ? { mberId } : {}),
      sbscrbDe,
      snsMberTy,
    }));
  },
} satisfies Partial<Routes>;
