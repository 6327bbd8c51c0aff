import { randomInt } from 'node:crypto';

import { find, now } from '../data/helpers';
import type { MemberRow, SocialAccountRow } from '../data/members';
import { db } from '../data/tables';
import { refuse } from '../errors';
import { isPassword } from '../passwords';
import { renew, signIn } from '../sessions';
import type { Routes } from './route';

/** Dormant and withdrawn members can't sign in. */
const admitted = (member: MemberRow) => {
  if (member.sttus === 'D') refuse(606);
  if (member.sttus === 'W') refuse(601);
  return signIn(member);
};

export const blankMember = (mberNo: number, more: Partial<MemberRow>): MemberRow => ({
  mberNo,
  mberId: '',
  pwd: '',
  mberNm: '',
  moblphonNo: '',
  email: '',
  adres1: '',
  adres2: '',
  brthdy: '',
  snsMberTy: 'YLYL',
  sbscrbDe: now('yyyyMMdd'),
  applcGradCode: 'AP02',
  gradBeginDt: '',
  gradEndDt: '',
  totPayment: null,
  needToAgree: 'N',
  mberTy: '',
  intrst: {},
  sttus: '',
  ...more,
});

/** A known account signs in; any other becomes a member without membership, who may go on to join. */
function checkProvider(provider: SocialAccountRow['provider'], ...tokens: [string, ...string[]]) {
  const account = db.socialAccounts.find((known) => known.provider === provider && tokens.includes(known.token));
  if (account?.failCode) refuse(account.failCode);
  if (account?.broken) return { accessToken: '', refreshToken: '', firstMberJoinAt: 'Y' };
  const member = find(db.members, 'mberNo', account?.mberNo);
  if (member && member.sttus !== 'S') return { ...admitted(member), firstMberJoinAt: 'N' };
  // Joining names the account by this number alone, so it must not be guessed.
  const mberNo = member?.mberNo ?? randomInt(10 ** 9, 10 ** 14);
  if (!member) {
    db.members.push(blankMember(mberNo, { snsMberTy: provider, sttus: 'S' }));
    db.socialAccounts.push({ provider, token: tokens[0], mberNo });
  }
  return { accessToken: '', refreshToken: '', mberNo, firstMberJoinAt: 'Y' };
}

export const accounts: Routes = {
  'POST /v1/auth/login': ({ input }) => {
    const member = db.members.find((known) => known.mberId && known.mberId === input.text('mberId'));
    if (!member || !isPassword(input.text('mberPassword'), member.pwd)) return refuse(603);
    return admitted(member);
  },
  'POST /v1/auth/refresh': ({ input }) => renew(input.text('accesTkn'), input.text('refreshTkn')),
  'POST /v1/auth/kakao/response-token': ({ input }) => checkProvider('KAKAO', input.need('kakaoToken')),
  'POST /v1/auth/naver/response-token': ({ input }) => checkProvider('NAVER', input.need('access_token')),
  'POST /v1/auth/apple/response-token': ({ input }) =>
    checkProvider('APPLE', input.need('user'), input.text('id_token'), input.text('code')),

  'GET /v1/on/mber/info': ({ member }) => ({
    mberId: member.mberId,
    mberNm: member.mberNm,
    mberNcnm: member.mberNcnm ?? '',
    moblphonNo: member.moblphonNo,
    email: member.email,
    adres1: member.adres1,
    adres2: member.adres2,
    brthdy: member.brthdy,
    applcGradCode: member.applcGradCode,
    gradBeginDt: member.gradBeginDt,
    gradEndDt: member.gradEndDt,
    totPayment: member.totPayment,
    needToAgree: member.needToAgree,
  }),
};
