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
 * A refused phone number leads from the form back to the sign-in. The next form begins with what was typed, as long as
 * the sign-in screens stay open.
 */
export const JoinDraftContext = createContext<{
  draft: Partial<JoinDraft>;
  keep: (draft: Partial<JoinDraft>) => void;
}>({ draft: {}, keep: () => undefined });
