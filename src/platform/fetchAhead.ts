/** Phones have all code from the start. */
export const fetchAhead = (_loads: readonly (() => Promise<unknown>)[]) => undefined;
