const FINEST = 3;

/**
 * A browser gets only the address of each picture's plain file; the finer ones lie beside it. `largest` names the
 * pictures that don't come in every size.
 */
export function sharpPictures<Pictures extends object>(pictures: Pictures, largest: Record<string, number>): Pictures {
  const wanted = Math.min(FINEST, Math.ceil(globalThis.devicePixelRatio ?? 1));
  if (wanted === 1) return pictures;
  const sharp = Object.entries(pictures).map(([name, picture]) => {
    const scale = Math.min(wanted, largest[name] ?? FINEST);
    if (scale === 1 || typeof picture?.uri !== 'string') return [name, picture];
    return [name, { ...picture, uri: picture.uri.replace(/\.\w+$/, (type: string) => `@${scale}x${type}`) }];
  });
  return Object.fromEntries(sharp) as Pictures;
}
