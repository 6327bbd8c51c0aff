import { useLayoutEffect, useRef, useState } from 'react';

import { DebounceTime } from '@/base/constants';

/**
 * For buttons that start server work or open a screen: the first press acts at once, further ones are ignored until
 * `wait` milliseconds have passed without a press and, where the action returns a promise, until that has settled. The
 * function stays the same and runs the latest render's action.
 */
export function useGuardedPress<Args extends unknown[]>(action: (...args: Args) => unknown, wait = DebounceTime) {
  const latest = useRef(action);
  useLayoutEffect(() => {
    latest.current = action;
  });
  const [press] = useState(() => {
    let last = -Infinity;
    let working = false;
    return (...args: Args) => {
      const now = performance.now();
      const quiet = now - last;
      last = now;
      if (working || quiet < wait) return;
      const work = latest.current(...args);
      if (!(work instanceof Promise)) return;
      working = true;
      void work.finally(() => {
        working = false;
      });
    };
  });
  return press;
}
