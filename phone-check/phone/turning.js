// The phone on its side, as films want it.
import { android, height, host, turnGlass, width } from './engine.js';
import { emit } from './network.js';
import { fitGlass } from './tree.js';

export function dimensions() {
  const { scale } = host;
  const size = { width, height, scale, fontScale: 1 };
  if (!android) return { window: size, screen: size };
  const inPixels = { ...size, width: width * scale, height: height * scale, densityDpi: scale * 160 };
  return { windowPhysicalPixels: inPixels, screenPhysicalPixels: inPixels };
}

const LANDSCAPE = 5;
export function lockAsync(module, lock) {
  if ((lock === LANDSCAPE) === width > height) return;
  turnGlass();
  emit('didUpdateDimensions', dimensions());
  fitGlass();
}
