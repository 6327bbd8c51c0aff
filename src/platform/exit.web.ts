/** Ends the application: a blank page stays, which makes no further call. */
export const exitApp = () => globalThis.location?.replace('about:blank');
