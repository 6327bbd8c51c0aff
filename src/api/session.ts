let session = 0;

/** Counts on whenever somebody is signed in or out. What began under another number belongs to an earlier session. */
export const currentSession = () => session;
export const startSession = () => (session += 1);

/** Does the work and hands on its result, unless its session has ended meanwhile. */
export async function withinSession<T>(work: () => Promise<T>): Promise<T> {
  const begun = session;
  const result = await work();
  if (begun !== session) throw new Error('이미 종료된 로그인의 요청입니다.');
  return result;
}
