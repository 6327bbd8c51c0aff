import { browser } from './browser.web';

const FINEST = 3;
const sharp = new WeakMap<object, object>();

/**
 * A browser gets only the address of a picture's plain file; the finer ones lie beside it. `finest` is the best of
 * those that don't come in every size.
 */
export function sharpPicture<Picture extends object>(picture: Picture, finest = FINEST): Picture {
  const scale = Math.min(finest, Math.ceil(browser.devicePixelRatio ?? 1));
  const { uri } = picture as { uri?: unknown };
  if (scale === 1 || typeof uri !== 'string') return picture;
  const known = sharp.get(picture) ?? { ...picture, uri: uri.replace(/\.\w+$/, (type) => `@${scale}x${type}`) };
  sharp.set(picture, known);
  return known as Picture;
}
