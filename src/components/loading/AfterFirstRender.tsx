import { useDeferredValue, type ReactNode } from 'react';

/** False in the first render of a screen, true right after it. */
export const useIsAfterFirstRender = () => useDeferredValue(true, false);

/** Renders its children right after the first render of a screen, which then doesn't have to wait for them. */
export const AfterFirstRender = ({ children, instead }: { children: ReactNode; instead?: ReactNode }) =>
  useIsAfterFirstRender() ? children : instead;
