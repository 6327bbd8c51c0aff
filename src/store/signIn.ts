import { requestGetUserInfo, setDevice, type MemberInfo, type SignInRecord } from '@/api/auth';
import ApiClient from '@/api/client';
import { currentSession, startSession } from '@/api/session';
import { createQueue } from '@/base/inTurn';
import { getUniqueId } from '@/platform/device';
import { getPushToken, requestPushPermission } from '@/platform/push';
import { getItem, removeItem, setItem } from '@/platform/storage';

const KEY = 'auth';
const inTurn = createQueue();
const write = (record: SignInRecord) => setItem(KEY, JSON.stringify({ ...record, autoLogin: true }));

/** The sign-in that the phone keeps for its next start. */
export const storedSignIn = {
  read: () => inTurn(() => getItem(KEY)),
  write: (record: SignInRecord) => inTurn(() => write(record)),
  /** Stores a renewed record where one is kept; after a sign-out there is none. */
  renew: (record: SignInRecord) => inTurn(async () => ((await getItem(KEY)) ? write(record) : undefined)),
  remove: () => inTurn(() => removeItem(KEY)),
};

/** The answer came, but not from the service: a café's sign-in page, for one. */
export class UnreadableAnswer extends Error {}

/** A sign-in record as the server sent it, checked before anything is given up for it. */
export function readable(record: SignInRecord | undefined) {
  if (!record?.accessToken) throw new UnreadableAnswer('로그인 정보를 받지 못했습니다.');
  return record;
}

async function getFcmToken() {
  try {
    await requestPushPermission();
    return await getPushToken();
  } catch {
    return '';
  }
}

/** Begins the session of a new sign-in record. When a step fails, the phone is as if nobody had signed in. */
export async function enter(record: SignInRecord, remember: boolean): Promise<MemberInfo | undefined> {
  const session = startSession();
  ApiClient.updateToken(record.accessToken);
  try {
    await (remember ? storedSignIn.write(record) : storedSignIn.remove());
    const info = await requestGetUserInfo();
    await setDevice({ deviceId: await getUniqueId(), pushToken: await getFcmToken() });
    if (session !== currentSession()) throw new Error('로그아웃되었습니다.');
    return info;
  } catch (failure) {
    if (session === currentSession()) await leave();
    throw failure;
  }
}

export async function leave() {
  ApiClient.clearToken();
  await storedSignIn.remove().catch(() => undefined);
}
