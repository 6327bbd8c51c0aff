// Turns the phone to landscape and back, as full-screen films do.
import { android, height, host, swapSides, width } from './engine.js';
import { emit } from './network.js';
import { applyRotation } from './tree.js';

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
  swapSides();
  emit('didUpdateDimensions', dimensions());
  applyRotation();
}
