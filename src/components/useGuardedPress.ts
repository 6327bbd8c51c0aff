import { useRef } from 'react';

import { DebounceTime } from '@/base/constants';

/**
 * For buttons that start server work or open a screen: the first press acts at once, further ones are ignored until
 * `wait` milliseconds have passed without a press. The action is the one of the latest render.
 */
export function useGuardedPress<Args extends unknown[]>(action: (...args: Args) => unknown, wait = DebounceTime) {
  const last = useRef(-Infinity);
  return (...args: Args) => {
    const now = performance.now();
    const quiet = now - last.current;
    last.current = now;
    if (quiet >= wait) action(...args);
  };
}
