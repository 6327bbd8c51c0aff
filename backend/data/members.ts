import type { Flag } from './files';

export type MemberRow = {
  /** Also the member's referral code. */
  mberNo: number;
  /** In the form of an e-mail address; '' for a social account. */
  mberId: string;
  /** Hashed, '' for a social account; never answered. */
  pwd: string;
  mberNm: string;
  mberNcnm?: string;
  moblphonNo: string;
  email: string;
  adres1: string;
  adres2: string;
  brthdy: string;
  snsMberTy: 'YLYL' | 'NAVER' | 'KAKAO' | 'APPLE';
  sbscrbDe: string;
  applcGradCode: string;
  gradBeginDt: string;
  gradEndDt: string;
  /** Paid this month; null = never paid. */
  totPayment: number | null;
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

export type TermsRow = {
  agreeManageNo: number;
  kind: TermsKind;
  agreeSj: string;
  /** HTML, or ''. */
  agreeDc: string;
  essntlAt: Flag;
  sortOrdr: number;
  registDt: string;
  classNo?: number;
};

/** `chldrnNo` 0 = the member's own. */
export type ConsentRow = { mberNo: number; agreeManageNo: number; chldrnNo: number; agreeAt: Flag };

export type AddressRow = {
  adresNo: number;
  mberNo: number;
  adresNm: string;
  adres1: string;
  adres2?: string;
  zipNo?: string;
  /** Ten digits. */
  areaCode?: string;
  la: number;
  lo: number;
  reprsntAt: Flag;
};

export type BlockRow = { mberNo: number; trgetMberNo: number };

export type ReferralRow = { mberNo: number; recomendMberNo: number };

export type NotificationRow = {
  sendNo: number;
  mberNo: number;
  mssageTy: string;
  mssageSj: string;
  mssageCn: string;
  linkTy: 'A' | 'B' | '';
  linkAdres: string;
  /** "Y" = read. */
  recptnAt: Flag;
  registDt: string;
};
