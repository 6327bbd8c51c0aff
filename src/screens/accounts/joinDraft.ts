import { createContext } from 'react';

/** What was typed into a join form. */
export type JoinDraft = {
  mberId: string;
  password: string;
  again: string;
  mberNcnm: string;
  brthdy: string;
  interests: string[];
  recomendrCode: string;
};

/**
 * Keeps what was typed into a join form that a parent left because her phone number already has accounts. The next join
 * form starts with it, as long as the sign-in screens stay open.
 */
export const JoinDraftContext = createContext<{
  draft: Partial<JoinDraft>;
  keep: (draft: Partial<JoinDraft>) => void;
}>({ draft: {}, keep: () => undefined });
