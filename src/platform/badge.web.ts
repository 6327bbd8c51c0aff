/** Takes the number off the application's icon, where it has one. */
export const clearBadge = () => void globalThis.navigator?.clearAppBadge?.().catch(() => undefined);
