import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useStateOf } from '@/base/useStateOf';

/** By form. */
const unsent = new Map<string, unknown>();
/** With the member her words go, too. */
export const forgetUnsent = () => unsent.clear();

/**
 * What a form holds. With a name it outlives its screen, which closes when another one below it is opened: who comes
 * back while the application runs writes on where she was.
 */
export function useUnsent<Draft>(name: string | undefined, empty: Draft) {
  // A link may have opened the form once more above this one, where it was written on or sent.
  const [draft, setDraft] = useStateOf<Draft>(useIsFocused(), (last = empty) =>
    name ? ((unsent.get(name) ?? empty) as Draft) : last,
  );
  useEffect(() => {
    if (name) unsent.set(name, draft);
  }, [name, draft]);
  /** Holds also when the screen has closed meanwhile. */
  const forget = () => {
    if (name) unsent.delete(name);
    setDraft(empty);
  };
  return [draft, setDraft, forget] as const;
}
