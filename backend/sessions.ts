import { randomBytes } from 'node:crypto';

import { find, now } from './data/helpers';
import type { MemberRow, SessionRow } from './data/members';
import { db } from './data/tables';
import { refuse } from './errors';

const token = () => randomBytes(24).toString('base64url');

/** The record that every sign-in and renewal answers with; a renewal also says which session this one `replaces`. */
export function signIn(member: MemberRow, replaces?: SessionRow) {
  const session = {
    accessToken: token(),
    refreshToken: token(),
    mberNo: member.mberNo,
    responseDateTime: now('yyyy-MM-dd HH:mm:ss'),
    state: '' as const,
    replaces,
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

/** Whoever uses a pair has got it: the one before is spent. */
const received = ({ replaces }: SessionRow) => {
  if (replaces) replaces.refreshToken = '';
};

/**
 * A new pair for an old one. The old access token counts as expired, for calls that are still on their way. As long
 * as nobody has used the new pair, the old one can be renewed again: the answer may have been lost.
 */
export function renew(accessToken: string, refreshToken: string) {
  const session = find(db.sessions, 'accessToken', accessToken);
  const member = session && find(db.members, 'mberNo', session.mberNo);
  const good = session && refreshToken && session.refreshToken === refreshToken;
  if (!good || !member || member.sttus || session.state === 'refresh' || session.state === 'session') refuse(408);
  received(session);
  session.state = 'access';
  return signIn(member, session);
}

/** Whose call it is; nobody's without a token. */
export function memberOf(accessToken: string): MemberRow | undefined {
  if (!accessToken) return undefined;
  const session = find(db.sessions, 'accessToken', accessToken);
  if (!session || session.state === 'session') return refuse(407);
  if (session.state) refuse(406);
  received(session);
  return find(db.members, 'mberNo', session.mberNo) ?? refuse(407);
}

export function endSessions(mberNo: number, state: 'access' | 'refresh' | 'session' = 'session') {
  for (const session of db.sessions) if (session.mberNo === mberNo) session.state = state;
}
