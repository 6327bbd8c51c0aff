/** On phones all code is installed. */
export const prefetch = (_loads: readonly (() => Promise<unknown>)[]) => undefined;
