import { useState, type SetStateAction } from 'react';

/**
 * A state that begins anew with every other `of`; `begin` is told what it was until then. Both are kept as one: of two
 * states that are set while drawing, React can take one back and leave the other.
 */
export function useStateOf<T>(of: unknown, begin: (last?: T) => T) {
  const [state, setState] = useState(() => ({ of, value: begin() }));
  if (!Object.is(state.of, of)) setState({ of, value: begin(state.value) });
  const set = (next: SetStateAction<T>) =>
    setState((now) => {
      const value = next instanceof Function ? next(now.value) : next;
      return Object.is(value, now.value) ? now : { ...now, value };
    });
  return [state.value, set] as const;
}
