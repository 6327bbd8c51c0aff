import type { MemberInfo } from '@/api/auth';
import type { NotificationRecord } from '@/api/common';
import type { AddressRecord, TermsRecord } from '@/api/types';

import type { Flag } from './files';

export type MemberRow = Omit<Required<MemberInfo>, 'mberNcnm' | 'needToAgree'> & {
  /** Also the member's referral code. */
  mberNo: number;
  /** Hashed, '' for a social account; never answered. */
  pwd: string;
  /** Nobody else's. */
  mberNcnm?: string;
  snsMberTy: 'YLYL' | 'NAVER' | 'KAKAO' | 'APPLE';
  sbscrbDe: string;
  needToAgree: Flag;
  /** "T" teacher, "A" administrator. */
  mberTy: 'T' | 'A' | '';
  intrstAddAt?: Flag;
  /** By code of `MBER_INTRST`. */
  intrst: Record<string, Flag>;
  /** "D" dormant, "W" withdrawn, "S" social account without membership. */
  sttus: '' | 'D' | 'W' | 'S';
};

export type SocialAccountRow = {
  provider: 'KAKAO' | 'NAVER' | 'APPLE';
  token: string;
  mberNo?: number;
  failCode?: number;
  /** The provider's account that never gets a member number. */
  broken?: boolean;
};

export type SessionRow = {
  accessToken: string;
  /** '' once it is used up. */
  refreshToken: string;
  mberNo: number;
  responseDateTime: string;
  /** "access" expired, "refresh" both expired, "session" revoked. */
  state: '' | 'access' | 'refresh' | 'session';
  /** After a renewal: the session that it renewed. */
  replaces?: SessionRow;
};

export type DeviceRow = { deviceId: string; mberNo: number; pushToken: string };

export type CertificationRow = {
  authKey: string;
  moblphonNo: string;
  mberId: string;
  authNo: string;
  /** In milliseconds, like the next. */
  sent: number;
  expires: number;
  /** Goes with a new password; can't be guessed. */
  resStamp: string;
  /** When the right code came; 0 before that, and again once it was used. */
  confirmed: number;
  /** Replaced by a later one for the same number. */
  ended: boolean;
};

export type TermsKind = 'join' | 'marketing' | 'push' | 'child' | 'class' | 'interest' | 'policy' | 'service';

export type TermsRow = TermsRecord & { kind: TermsKind; registDt: string; classNo?: number };

/** `chldrnNo` 0 = the member's own. */
export type ConsentRow = { mberNo: number; agreeManageNo: number; chldrnNo: number; agreeAt: Flag };

export type AddressRow = Omit<AddressRecord, 'latitude' | 'longitude'> & { mberNo: number };

export type BlockRow = { mberNo: number; trgetMberNo: number };

export type ReferralRow = { mberNo: number; recomendMberNo: number };

export type NotificationRow = NotificationRecord & { mberNo: number };
