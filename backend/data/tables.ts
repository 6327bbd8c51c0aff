import type { FileRow } from './files';
import type { CertificationRow, DeviceRow, SessionRow } from './members';
import * as home from './seed/home';
import * as members from './seed/members';

const seed = () => ({
  members: members.members(),
  socialAccounts: members.socialAccounts(),
  sessions: [] as SessionRow[],
  devices: [] as DeviceRow[],
  certifications: [] as CertificationRow[],
  terms: members.termsRows(),
  consents: members.consents(),
  addresses: members.addresses(),
  blocks: members.blocks(),
  referrals: members.referrals(),
  notifications: members.notifications(),
  codes: home.codes(),
  banners: home.banners(),
  startUp: home.startUp(),
  files: [] as FileRow[],
  /** The contents of uploaded files, by file name. */
  uploads: new Map<string, Uint8Array>(),
  /** The last key given out. */
  lastNo: 90000,
});

type Tables = ReturnType<typeof seed>;

/** The whole database: plain lists, read and changed in place. */
export const db: Tables = seed();

/** Puts everything back to the seed. */
export const reset = () => {
  Object.assign(db, seed());
};

/** The key of a new record of any table. */
export const nextNo = () => (db.lastNo += 1);

/** What a record of each table is found by. */
export const keys = {
  members: ['mberNo'],
  socialAccounts: ['provider', 'token'],
  sessions: ['accessToken'],
  devices: ['deviceId'],
  certifications: ['authKey'],
  terms: ['agreeManageNo'],
  consents: ['mberNo', 'agreeManageNo', 'chldrnNo'],
  addresses: ['adresNo'],
  blocks: ['mberNo', 'trgetMberNo'],
  referrals: ['mberNo', 'recomendMberNo'],
  notifications: ['sendNo'],
  codes: ['upperCodeId', 'codeId'],
  banners: ['bannerNo'],
  startUp: ['startUpNo'],
  files: ['fileNo'],
} satisfies { [Table in keyof Tables]?: string[] };
