import { useEffect, useState } from 'react';

import { useAppSelector } from '@/store/hooks';

/** By form and member: nobody finds another one's words. */
const unsent = new Map<string, unknown>();

/**
 * What a form holds. With a name it outlives its screen, which closes when another one below it is opened: who comes
 * back while the application runs writes on where she was.
 */
export function useUnsent<Draft>(name: string | undefined, empty: Draft) {
  const mberNo = useAppSelector((state) => state.user.auth.mberNo);
  // The form can outlive the sign-in, but its words belong to who opened it.
  const [key] = useState(name && `${name} ${mberNo}`);
  const [draft, setDraft] = useState(() => ((key && unsent.get(key)) || empty) as Draft);
  useEffect(() => {
    if (key) unsent.set(key, draft);
  }, [key, draft]);
  /** Holds also when the screen has closed meanwhile. */
  const forget = () => {
    if (key) unsent.delete(key);
    setDraft(empty);
  };
  return [draft, setDraft, forget] as const;
}
