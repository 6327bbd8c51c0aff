import { browser } from './browser.web';

/** Ends the application: a blank page stays, which makes no further call. */
export const exitApp = () => browser.location?.replace('about:blank');
/** A page stays beside the one that it has opened: what takes its place would even stop that one. */
export const exitBehind = () => false;
