import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useStateOf } from '@/base/useStateOf';

/** The unsent drafts, by the name of their form. */
const unsent = new Map<string, unknown>();
/** Deletes all drafts, so that the next member doesn't see them. */
export const clearDrafts = () => unsent.clear();

/**
 * The draft of a form. With a name it stays in memory after the screen has closed, as happens when a parent opens a
 * screen below it: she finds her text again when she comes back.
 */
export function useDraft<Draft>(name: string | undefined, empty: Draft) {
  // Reads the draft again on focus: a link may have opened the same form above this one, where she changed or sent it.
  const [draft, setDraft] = useStateOf<Draft>(useIsFocused(), (last = empty) =>
    name ? ((unsent.get(name) ?? empty) as Draft) : last,
  );
  useEffect(() => {
    if (name) unsent.set(name, draft);
  }, [name, draft]);
  /** Also works after the screen has closed. */
  const forget = () => {
    if (name) unsent.delete(name);
    setDraft(empty);
  };
  return [draft, setDraft, forget] as const;
}
