import type { Answer, CallName, calls } from '../calls';
import type { MemberRow } from '../data/members';
import type { Input } from '../input';

export type Call<Who extends 'guest' | 'member' = 'guest' | 'member'> = {
  /** Members of the query, the JSON record or the form. */
  input: Input;
  /** The records of a JSON list. */
  list: () => Input[];
  /** Who asks; a call marked "guest" may have nobody. */
  member: Who extends 'member' ? MemberRow : MemberRow | undefined;
};

/**
 * Answers by call name. What a function returns is the envelope's `body`; nothing returned leaves the body out, and a
 * `Response` goes out as it is. Functions are plain and synchronous, so a call changes everything or, when it refuses
 * before its first change, nothing.
 */
export type Routes = {
  [Name in CallName]: (call: Call<(typeof calls)[Name][0]>) => Answer<Name> | Response;
};
