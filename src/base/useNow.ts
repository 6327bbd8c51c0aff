import { focusManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

const MINUTE = 60_000;

/** The components that show the time. They share one timer, which phones stop in the background. */
const listeners = new Set<() => void>();
const callAll = () => listeners.forEach((listener) => listener());

function start() {
  const timer = setInterval(callAll, MINUTE);
  const unsubscribe = focusManager.subscribe(callAll); // updates at once when the application comes back to the front
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}
let stop = () => {};

function subscribe(listener: () => void) {
  if (!listeners.size) stop = start();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) stop();
  };
}

/**
 * Calls `read` every minute, and renders the component again only when the result has changed. Use it wherever a render
 * needs the current time: React Compiler would memoize a plain `Date.now()`.
 */
export const useNow = <Shown extends string | number>(read: () => Shown) => useSyncExternalStore(subscribe, read);
