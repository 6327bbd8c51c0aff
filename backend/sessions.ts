import { randomBytes } from 'node:crypto';

import { find, now } from './data/helpers';
import type { MemberRow } from './data/members';
import { db } from './data/tables';
import { refuse } from './errors';

const token = () => randomBytes(24).toString('base64url');

/** The record that every sign-in and renewal answers with. */
export function signIn(member: MemberRow) {
  const session = {
    accessToken: token(),
    refreshToken: token(),
    mberNo: member.mberNo,
    responseDateTime: now('yyyy-MM-dd HH:mm:ss'),
    state: '' as const,
  };
  db.sessions.push(session);
  return {
    accessToken: session.accessToken,
    refreshToken: session.refreshToken,
    responseDateTime: session.responseDateTime,
    mberNo: member.mberNo,
    mberNcnm: member.mberNcnm ?? '',
    agreeList: '',
    needToAgree: member.needToAgree,
    snsType: member.snsMberTy === 'YLYL' ? '' : member.snsMberTy,
  };
}

/** A new pair for an old one. The old access token counts as expired, for calls that are still on their way. */
export function renew(accessToken: string, refreshToken: string) {
  const session = find(db.sessions, 'accessToken', accessToken);
  const member = session && find(db.members, 'mberNo', session.mberNo);
  const good = session && refreshToken && session.refreshToken === refreshToken;
  if (!good || !member || member.sttus || session.state === 'refresh' || session.state === 'session') refuse(408);
  session.refreshToken = '';
  session.state = 'access';
  return signIn(member);
}

/** Whose call it is; nobody's without a token. */
export function memberOf(accessToken: string): MemberRow | undefined {
  if (!accessToken) return undefined;
  const session = find(db.sessions, 'accessToken', accessToken);
  if (!session || session.state === 'session') return refuse(407);
  if (session.state) refuse(406);
  return find(db.members, 'mberNo', session.mberNo) ?? refuse(407);
}

export function endSessions(mberNo: number, state: 'access' | 'refresh' | 'session' = 'session') {
  for (const session of db.sessions) if (session.mberNo === mberNo) session.state = state;
}
