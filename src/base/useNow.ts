import { focusManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

const MINUTE = 60_000;

/** Whoever shows the time. One timer serves all of them; phones stop it while another application is in front. */
const listeners = new Set<() => void>();
const tellAll = () => listeners.forEach((tell) => tell());
let timer: ReturnType<typeof setInterval> | undefined;

function watch(told: () => void) {
  if (!listeners.size) timer = setInterval(tellAll, MINUTE);
  listeners.add(told);
  const stop = focusManager.subscribe(told); // after a night nobody waits another minute
  return () => {
    stop();
    listeners.delete(told);
    if (!listeners.size) clearInterval(timer);
  };
}

/**
 * What `read` makes of the present time, for as long as it is shown; drawn anew only when that changes. A clock that is
 * read in any other way while drawing stands still: React Compiler remembers what it said first.
 */
export const useNow = <Shown extends string | number>(read: () => Shown) => useSyncExternalStore(watch, read);
