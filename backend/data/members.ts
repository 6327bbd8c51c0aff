import type { MemberInfo } from '@/api/auth';
import type { NotificationRecord } from '@/api/common';
import type { AddressRecord, TermsRecord } from '@/api/types';

import type { Flag } from './files';

export type MemberRow = Omit<Required<MemberInfo>, 'mberNcnm' | 'needToAgree'> & {
  /** Also the member's referral code. */
  mberNo: number;
  /** Hashed; '' for a social account. No response may contain it. */
  pwd: string;
  /** No two members have the same. */
  mberNcnm?: string;
  snsMberTy: 'YLYL' | 'NAVER' | 'KAKAO' | 'APPLE';
  sbscrbDe: string;
  needToAgree: Flag;
  /** "T" teacher, "A" administrator. */
  mberTy: 'T' | 'A' | '';
  intrstAddAt?: Flag;
  /** The answers by code of `MBER_INTRST`. */
  intrst: Record<string, Flag>;
  /** "D" dormant, "W" withdrawn, "S" social account without membership. */
  sttus: '' | 'D' | 'W' | 'S';
};

export type SocialAccountRow = {
  provider: 'KAKAO' | 'NAVER' | 'APPLE';
  token: string;
  mberNo?: number;
  failCode?: number;
  /** Signing in with it returns no member number, as can happen with the real service. */
  broken?: boolean;
};

export type SessionRow = {
  accessToken: string;
  /** '' after the client has used the tokens that replaced it. */
  refreshToken: string;
  mberNo: number;
  /** "access" = the access token has expired, "refresh" = both tokens have, "session" = both were revoked. */
  state: '' | 'access' | 'refresh' | 'session';
  /** The session whose tokens were renewed into these. */
  replaces?: SessionRow;
};

export type CertificationRow = {
  authKey: string;
  moblphonNo: string;
  mberId: string;
  authNo: string;
  /** In milliseconds, like `expires` and `confirmed`. */
  sent: number;
  expires: number;
  /** Has to be sent with a new password; impossible to guess. */
  resStamp: string;
  /** When the right code was entered; 0 before that, and again after the certification was used. */
  confirmed: number;
  /** A newer code was sent to the same number. */
  ended: boolean;
};

export type TermsKind = 'join' | 'marketing' | 'push' | 'child' | 'class' | 'interest' | 'policy' | 'service';

export type TermsRow = TermsRecord & { kind: TermsKind; registDt: string; classNo?: number };

/** `chldrnNo` 0 = for the member herself. */
export type ConsentRow = { mberNo: number; agreeManageNo: number; chldrnNo: number; agreeAt: Flag };

export type AddressRow = Omit<AddressRecord, 'latitude' | 'longitude'> & { mberNo: number };

export type BlockRow = { mberNo: number; trgetMberNo: number };

export type ReferralRow = { mberNo: number; recomendMberNo: number };

export type NotificationRow = NotificationRecord & { mberNo: number };
