import type { TextStyle } from 'react-native';

import type { DrawingProps } from './Drawing';

/** Phones have all code from the start. */
export const fetchAhead = (_loads: readonly (() => Promise<unknown>)[]) => undefined;
export const drawingAhead = (_source: DrawingProps['source']) => () => Promise.resolve<unknown>(undefined);
export const lettersAhead = (_style: TextStyle) => () => Promise.resolve<unknown>(undefined);
