type Connection = { saveData?: boolean; effectiveType?: string };

const whenIdle = (work: () => void) =>
  'requestIdleCallback' in globalThis ? requestIdleCallback(work, { timeout: 5000 }) : setTimeout(work, 500);

/** Loads code that may be needed next, part by part while the page is idle; never on a slow or metered connection. */
export function prefetch(loads: readonly (() => Promise<unknown>)[]) {
  const { navigator } = globalThis as { navigator?: { connection?: Connection } };
  if (!navigator) return; // tests of screens run without a browser
  const { connection } = navigator;
  if (connection?.saveData || (connection?.effectiveType ?? '4g') !== '4g') return;
  const [first, ...others] = loads;
  if (!first) return;
  // After a failure it stops: a screen that wasn't loaded here loads when it opens.
  whenIdle(
    () =>
      void first().then(
        () => prefetch(others),
        () => undefined,
      ),
  );
}
