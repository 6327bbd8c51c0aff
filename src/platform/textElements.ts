import type { ReactNode } from 'react';

/** Phones need nothing more for texts beside other elements. */
export const textElements = (children: ReactNode) => children;
