import { useEffect, useState } from 'react';

/** How long what depends on several answers waits for all of them. */
const PATIENCE = 1000;

/** Whether answers have been missing for too long. */
export function useIsOverdue(missing: boolean) {
  const [overdue, setOverdue] = useState(false);
  useEffect(() => {
    if (!missing) return;
    const timer = setTimeout(() => setOverdue(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [missing]);
  return overdue;
}
