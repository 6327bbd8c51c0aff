import type { TextStyle } from 'react-native';

import type { DrawingProps } from './Drawing';

type Line = { saveData?: boolean; effectiveType?: string };

const soon = (work: () => void) =>
  'requestIdleCallback' in globalThis ? requestIdleCallback(work, { timeout: 5000 }) : setTimeout(work, 500);

/** Fetches what may be needed next, one after the other while the page is idle; never over a metered or slow line. */
export function fetchAhead(loads: readonly (() => Promise<unknown>)[]) {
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
        () => fetchAhead(others),
        () => undefined,
      ),
  );
}

/** A browser forgets pictures that nothing shows. */
const kept: HTMLImageElement[] = [];

/** Fetches a picture of the application itself, for the first moment of what shows it. */
export const drawingAhead = (source: DrawingProps['source']) => () => {
  const picture = document.createElement('img');
  picture.src = (source as { uri: string }).uri;
  kept.push(picture);
  return picture.decode().catch(() => undefined);
};

/** A browser looks for the letters of a size and weight when the first text in them is drawn. */
export const lettersAhead =
  ({ fontWeight, fontSize }: TextStyle) =>
  async () => {
    const canvas = document.createElement('canvas').getContext('2d');
    if (!canvas) return;
    canvas.font = `${fontWeight} ${fontSize}px sans-serif`;
    canvas.measureText('가');
  };
