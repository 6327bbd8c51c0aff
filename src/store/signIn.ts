import { isAxiosError } from 'axios';

import { requestGetUserInfo, setDevice, type MemberInfo, type SignInRecord } from '@/api/auth';
import ApiClient from '@/api/client';
import { errorBodyOf } from '@/api/message';
import { currentSession, startSession } from '@/api/session';
import { inTime } from '@/base/inTime';
import { createQueue } from '@/base/inTurn';
import { getUniqueId } from '@/platform/device';
import { getPushToken, requestPushPermission } from '@/platform/push';
import { getItem, removeItem, setItem } from '@/platform/storage';

const KEY = 'auth';
const inTurn = createQueue();
const write = (record: SignInRecord) => setItem(KEY, JSON.stringify({ ...record, autoLogin: true }));

async function read() {
  const text = await getItem(KEY);
  if (!text) return undefined;
  try {
    const record = JSON.parse(text) as SignInRecord | null;
    if (record?.refreshToken) return record;
  } catch {
    // It helps no later start either.
  }
  return removeItem(KEY).then(() => undefined);
}

/** The sign-in that the phone keeps for its next start. */
export const storedSignIn = {
  read: () => inTurn(read),
  write: (record: SignInRecord) => inTurn(() => write(record)),
  /** Stores a renewed record where this member's is kept: another tab may have signed out, or somebody else in. */
  renew: (record: SignInRecord) =>
    inTurn(async () => {
      const kept = await read();
      if (kept && kept.mberNo === record.mberNo) await write(record);
    }),
  remove: () => inTurn(() => removeItem(KEY)),
};

/** The answer came, but not from the service: a café's sign-in page, for one. */
export class UnreadableAnswer extends Error {}

/** A sign-in record as the server sent it, checked before anything is given up for it. */
export function readable(record: SignInRecord | undefined) {
  if (!record?.accessToken) throw new UnreadableAnswer('로그인 정보를 받지 못했습니다.');
  return record;
}

/** How long a sign-in waits for the push service, which some phones never reach. */
const PATIENCE = 5000;

async function getFcmToken() {
  try {
    await requestPushPermission();
    return (await inTime(getPushToken(), PATIENCE)) ?? '';
  } catch {
    return '';
  }
}

/**
 * Begins the session of a new sign-in record. When a step fails, the phone is as if nobody had signed in, unless
 * `giveUp` leaves it otherwise.
 */
export async function enter(
  record: SignInRecord,
  remember: boolean,
  giveUp: (failure: unknown) => Promise<void> = leave,
): Promise<MemberInfo | undefined> {
  const session = startSession();
  ApiClient.updateToken(record.accessToken);
  try {
    await (remember ? storedSignIn.write(record) : storedSignIn.remove());
    const info = await requestGetUserInfo();
    await setDevice({ deviceId: await getUniqueId(), pushToken: await getFcmToken() });
    if (session !== currentSession()) throw new Error('로그아웃되었습니다.');
    return info;
  } catch (failure) {
    if (session === currentSession()) await giveUp(failure);
    throw failure;
  }
}

async function leave() {
  ApiClient.clearToken();
  await storedSignIn.remove().catch(() => undefined);
}

/** This run is a guest's. The next start tries the stored sign-in again, unless the server won't have it. */
export async function leaveForNow(failure: unknown) {
  const status = isAxiosError(failure) && errorBodyOf(failure) ? (failure.response?.status ?? 0) : 0;
  if (status >= 400 && status < 500) await leave();
  else ApiClient.clearToken();
}
