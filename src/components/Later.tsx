import { useDeferredValue, type ReactNode } from 'react';

/** What nobody sees at first comes right after the first picture of a screen, so that this one doesn't wait for it. */
export const Later = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
