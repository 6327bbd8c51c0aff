/**
 * The browser's `window`, typed so that every part of it may be missing: in older browsers, on pages without https, and
 * in tests, which have no page.
 */
export const browser = globalThis as unknown as Partial<Omit<Window, 'navigator'>> & { navigator?: Partial<Navigator> };
