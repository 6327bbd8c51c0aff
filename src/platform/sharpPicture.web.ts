import { browser } from './browser.web';

const FINEST = 3;
const sharp = new WeakMap<object, object>();

/**
 * Chooses the file that fits the screen's resolution. A browser only gets the address of a picture's simple file; the
 * @2x and @3x ones lie beside it. `finest` is the highest resolution that exists of this picture.
 */
export function sharpPicture<Picture extends object>(picture: Picture, finest = FINEST): Picture {
  const scale = Math.min(finest, Math.ceil(browser.devicePixelRatio ?? 1));
  const { uri } = picture as { uri?: unknown };
  if (scale === 1 || typeof uri !== 'string') return picture;
  const known = sharp.get(picture) ?? { ...picture, uri: uri.replace(/\.\w+$/, (type) => `@${scale}x${type}`) };
  sharp.set(picture, known);
  return known as Picture;
}
