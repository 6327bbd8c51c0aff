import { addressOf, chooseFiles } from './chooseFiles.web';
import { fittingSize, QUALITY, writtenAs, type PickedPhoto, type Wrapper } from './pickedPhoto';

export { E_NO_CAMERA_PERMISSION, E_NO_LIBRARY_PERMISSION, isPickerFailure, type PickedPhoto } from './pickedPhoto';

/** Draws a photo anew: upright, smaller, and without the place where it was taken. */
async function draw(file: File, format: 'jpeg' | 'png') {
  const picture = await createImageBitmap(file); // upright already
  const canvas = Object.assign(document.createElement('canvas'), fittingSize(picture));
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  const drawn = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, `image/${format}`, QUALITY));
  if (!drawn) throw new Error('empty picture');
  return { drawn, width: canvas.width, height: canvas.height };
}

async function prepare(file: File): Promise<PickedPhoto> {
  const format = writtenAs[file.type];
  try {
    if (format) {
      const { drawn, width, height } = await draw(file, format);
      const name = `${file.name.replace(/\.\w+$/, '')}.${format === 'png' ? 'png' : 'jpg'}`;
      return { path: addressOf(drawn, name), mime: drawn.type, size: drawn.size, width, height, file: drawn };
    }
  } catch {
    // It can't be drawn here; whoever receives it may be able to.
  }
  const measured = await createImageBitmap(file).then(
    ({ width, height }) => ({ width, height }),
    () => undefined,
  );
  return { path: addressOf(file, file.name), mime: file.type, size: file.size, ...measured, file };
}

async function prepareAll(files: File[]) {
  const photos: PickedPhoto[] = [];
  // One after the other: each fills tens of megabytes while it is drawn.
  for (const file of files) photos.push(await prepare(file));
  return photos;
}

/**
 * Lets the member choose photos; none when the member cancels. Browsers can't hold a choice to a number of files.
 * `during` gets the work that is left after the choice, which takes a moment.
 */
export async function pickPhotos(limit = 1, during: Wrapper = (work) => work): Promise<PickedPhoto[]> {
  const files = await chooseFiles({ accept: 'image/*', multiple: limit > 1 });
  return files.length ? during(prepareAll(files)) : [];
}

/** Has the member take a photo; none when the member cancels. A browser without a camera lets choose a picture. */
export const takePhoto = async (): Promise<PickedPhoto[]> =>
  prepareAll(await chooseFiles({ accept: 'image/*', capture: 'environment' }));
