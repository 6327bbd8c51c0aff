import { useEffect, useState } from 'react';

/** How long a screen waits for all responses that it wants to show together, in milliseconds. */
const TIMEOUT = 1000;

/** Whether responses have been missing for longer than `TIMEOUT`. */
export function useIsOverdue(missing: boolean) {
  const [overdue, setOverdue] = useState(false);
  useEffect(() => {
    if (!missing) return;
    const timer = setTimeout(() => setOverdue(true), TIMEOUT);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [missing]);
  return overdue;
}
