import { browser } from './browser.web';

/** Removes the number from the application's icon, where the browser can. */
export const clearBadge = () => void browser.navigator?.clearAppBadge?.().catch(() => undefined);
