import { useEffect, useRef } from 'react';

/** A second tap within it makes a double tap. */
const DOUBLE_TAP = 300;

/** One tap, once no second one has followed it, or two. */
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
