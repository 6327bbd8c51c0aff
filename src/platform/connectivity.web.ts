/** Reports the present state at once and every change: connected or not, null while unknown. */
export function watchConnectivity(listener: (connected: boolean | null) => void) {
  const report = () => listener(globalThis.navigator?.onLine !== false);
  report();
  globalThis.addEventListener?.('online', report);
  globalThis.addEventListener?.('offline', report);
  return () => {
    globalThis.removeEventListener?.('online', report);
    globalThis.removeEventListener?.('offline', report);
  };
}
