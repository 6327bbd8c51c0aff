import { browser } from './browser.web';

/** Reports the present state at once and every change: connected or not, null while unknown. */
export function watchConnectivity(listener: (connected: boolean | null) => void) {
  const report = () => listener(browser.navigator?.onLine !== false);
  report();
  browser.addEventListener?.('online', report);
  browser.addEventListener?.('offline', report);
  return () => {
    browser.removeEventListener?.('online', report);
    browser.removeEventListener?.('offline', report);
  };
}
