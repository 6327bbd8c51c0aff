import type { Answer, CallName, calls } from '../calls';
import type { MemberRow } from '../data/members';
import type { Input } from '../input';

export type Call<Who extends 'guest' | 'member' = 'guest' | 'member'> = {
  /** The fields of the query, the JSON object or the form. */
  input: Input;
  /** The records of a body that is a JSON list. */
  list: () => Input[];
  /** The signed-in member. Calls marked "guest" may have none. */
  member: Who extends 'member' ? MemberRow : MemberRow | undefined;
};

/**
 * The function that answers each call. It returns the `body` of the response (`undefined` leaves it out) or a whole
 * `Response`. Functions are synchronous and refuse before their first change, so a call changes everything or nothing.
 */
export type Routes = {
  [Name in CallName]: (call: Call<(typeof calls)[Name][0]>) => Answer<Name> | Response;
};
