import { blobAddress, chooseFiles } from './chooseFiles.web';
import { fittingSize, prepareAll, QUALITY, outputFormats, type PickedPhoto, type ShowBusy } from './pickedPhoto';

export { E_NO_CAMERA_PERMISSION, E_NO_LIBRARY_PERMISSION, isPickerFailure, type PickedPhoto } from './pickedPhoto';

/** Draws a smaller copy of a photo: upright, and without the data about where it was taken. */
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
  const format = outputFormats[file.type];
  try {
    if (format) {
      const { drawn, width, height } = await draw(file, format);
      const name = `${file.name.replace(/\.\w+$/, '')}.${format === 'png' ? 'png' : 'jpg'}`;
      return { path: blobAddress(drawn, name), mime: drawn.type, size: drawn.size, width, height, file: drawn };
    }
  } catch {
    // The photo can't be drawn here, so it stays as it is: the server may be able to read it.
  }
  const measured = await createImageBitmap(file).then(
    ({ width, height }) => ({ width, height }),
    () => undefined,
  );
  return { path: blobAddress(file, file.name), mime: file.type, size: file.size, ...measured, file };
}

/**
 * Lets the member choose photos; none when the member cancels. Browsers can't limit how many files are chosen.
 * `showBusy` gets the work that follows the choice, which takes a moment.
 */
export async function pickPhotos(limit = 1, showBusy: ShowBusy = (work) => work): Promise<PickedPhoto[]> {
  const files = await chooseFiles({ accept: 'image/*', multiple: limit > 1 });
  return files.length ? showBusy(prepareAll(files, prepare)) : [];
}

/** Has the member take a photo; none when the member cancels. Browsers without a camera show the file chooser. */
export const takePhoto = async (): Promise<PickedPhoto[]> =>
  prepareAll(await chooseFiles({ accept: 'image/*', capture: 'environment' }), prepare);
