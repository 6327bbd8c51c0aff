type Line = { saveData?: boolean; effectiveType?: string };

const soon = (work: () => void) =>
  'requestIdleCallback' in globalThis ? requestIdleCallback(work, { timeout: 5000 }) : setTimeout(work, 500);

/** Fetches what may be needed next, one after the other while the page is idle; never over a metered or slow line. */
export function prefetch(loads: readonly (() => Promise<unknown>)[]) {
  const { navigator } = globalThis as { navigator?: { connection?: Line } };
  if (!navigator) return; // screen tests have no line at all
  const { connection } = navigator;
  if (connection?.saveData || (connection?.effectiveType ?? '4g') !== '4g') return;
  const [first, ...others] = loads;
  if (!first) return;
  // A screen that can't be had now is fetched when it shows.
  soon(
    () =>
      void first().then(
        () => prefetch(others),
        () => undefined,
      ),
  );
}
