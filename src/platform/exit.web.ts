import { browser } from './browser.web';

/** Ends the application by showing a blank page, which sends no more requests. */
export const exitApp = () => browser.location?.replace('about:blank');
/** The page stays open: leaving it would also stop the address that it is just opening. */
export const exitAfterOpening = () => false;
