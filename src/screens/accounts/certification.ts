import { getCertifiedNumber, getCertifiedNumberForFind, type CertificationResponse } from '@/api/auth';

/** What a phone number is certified for. */
export const CertifiedType = { join: 'join', sns: 'sns', id: 'id', password: 'password' } as const;

/** The answer to a request for a code, with the code once it is typed. After a refusal for the day it is that refusal. */
export type Certification = Partial<CertificationResponse> & { authNo?: string; code?: number };

/** Which request sends the code, and whether it is about a certain member. */
export const kinds = {
  join: { request: getCertifiedNumber, needsId: true, sendsId: true },
  sns: { request: getCertifiedNumber, needsId: false, sendsId: true },
  id: { request: getCertifiedNumberForFind, needsId: false, sendsId: false },
  password: { request: getCertifiedNumberForFind, needsId: true, sendsId: true },
};

/** Whole seconds until a code ends, or nothing when the answer doesn't say so. */
export function secondsLeft({ authKey, expiredDate = '' }: Partial<CertificationResponse> = {}) {
  const parts = /^(\d{4})\D(\d\d)\D(\d\d)(\d\d)\D(\d\d)\D(\d\d)$/.exec(expiredDate.replace(/\s/g, ''));
  if (!authKey || !parts) return undefined;
  const [year, month, day, hour, minute, second] = parts.slice(1).map(Number) as [number, ...number[]];
  const end = new Date(year, month! - 1, day, hour, minute, second);
  return Math.trunc((end.getTime() - Date.now()) / 1000);
}
