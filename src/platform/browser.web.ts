/**
 * The browser's window, for whatever may be missing there: in older browsers, on pages without a safe address, and in
 * tests, which have no page.
 */
export const browser = globalThis as unknown as Partial<Omit<Window, 'navigator'>> & { navigator?: Partial<Navigator> };
