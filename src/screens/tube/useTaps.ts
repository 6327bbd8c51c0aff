import { useEffect, useRef } from 'react';

/** A second tap within this time makes a double tap. */
const DOUBLE_TAP = 300;

/** Tells single taps from double taps: `onTap` waits until no second tap has followed. */
export function useTaps(onTap: () => void, onDoubleTap: () => void) {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);
  return () => {
    if (pending.current === undefined) {
      pending.current = setTimeout(() => {
        pending.current = undefined;
        onTap();
      }, DOUBLE_TAP);
      return;
    }
    clearTimeout(pending.current);
    pending.current = undefined;
    onDoubleTap();
  };
}
