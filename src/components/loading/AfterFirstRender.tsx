import { useDeferredValue, type ReactNode } from 'react';

/** False in the first picture of a screen, true right after it. */
export const useIsAfterFirstRender = () => useDeferredValue(true, false);

/** What can come right after the first picture of a screen, so that this one doesn't wait for it. */
export const AfterFirstRender = ({ children, instead }: { children: ReactNode; instead?: ReactNode }) =>
  useIsAfterFirstRender() ? children : instead;
