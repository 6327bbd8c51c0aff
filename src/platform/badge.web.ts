import { browser } from './browser.web';

/** Takes the number off the application's icon, where it has one. */
export const clearBadge = () => void browser.navigator?.clearAppBadge?.().catch(() => undefined);
