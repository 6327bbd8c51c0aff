import { Dimensions, type ScaledSize } from 'react-native';

/** As wide as large phones are. */
const WIDTH = 430;
let kept: boolean | undefined;

/** Screens measure themselves by the window, so it is reported as narrow as the application is drawn. */
function narrow({ window }: { window: ScaledSize }) {
  if (kept) window.width = Math.min(window.width, WIDTH);
}

/** On a wide window the application stands in the middle, as wide as a phone. */
export function keepPhoneWidth(keep: boolean) {
  if (keep === kept || !globalThis.document?.documentElement) return;
  if (kept === undefined) {
    Dimensions.get('window'); // the first reading is not announced
    Dimensions.addEventListener('change', narrow);
  }
  kept = keep;
  Object.assign(document.documentElement.style, {
    maxWidth: keep ? `${WIDTH}px` : '',
    margin: '0 auto',
    transform: keep ? 'translate(0)' : '', // holds what is fixed to the window inside the column, too
    backgroundColor: '#eef0f3',
  });
  document.body.style.backgroundColor = '#fff';
  (globalThis.visualViewport ?? globalThis).dispatchEvent(new Event('resize'));
}
