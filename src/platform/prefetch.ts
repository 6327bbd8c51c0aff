/** Phones have all code from the start. */
export const prefetch = (_loads: readonly (() => Promise<unknown>)[]) => undefined;
