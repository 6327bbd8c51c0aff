import { useState, type SetStateAction } from 'react';

/**
 * A state that starts again whenever `of` changes: `begin` gets the last value and returns the first new one. `of` and
 * the value share one React state, because of two states set during a render React may drop one and keep the other.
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
