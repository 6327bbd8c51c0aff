/** A photo that was chosen or taken: upright, and small enough to be sent. */
export type PickedPhoto = {
  path: string;
  /** Where it lies in the phone's library, if that is known. */
  sourceURL?: string;
  mime: string;
  size: number;
  /** Both are missing for a picture that can't be read here. */
  width?: number;
  height?: number;
  /** Its contents, in a browser. */
  file?: Blob;
};

/** Follows a piece of work, to show that it is going on. */
export type Wrapper = (work: Promise<PickedPhoto[]>) => Promise<PickedPhoto[]>;

/** What the picker may not use. */
export const E_NO_LIBRARY_PERMISSION = 'E_NO_LIBRARY_PERMISSION';
export const E_NO_CAMERA_PERMISSION = 'E_NO_CAMERA_PERMISSION';

export class PickerFailure extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}
export const isPickerFailure = (failure: unknown, code: string) =>
  failure instanceof PickerFailure && failure.code === code;

/** The longer side that a photo keeps: sharp over a whole phone, and a tenth of the bytes that cameras write. */
const LONGEST = 2048;
export const QUALITY = 0.85;

/** The size that a picture is drawn in. */
export function fittingSize({ width, height }: { width: number; height: number }) {
  const scale = Math.min(1, LONGEST / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

/** What photos are written as. Other pictures, such as moving ones, stay as they are. */
export const writtenAs: Partial<Record<string, 'jpeg' | 'png'>> = {
  'image/jpeg': 'jpeg',
  'image/heic': 'jpeg',
  'image/heif': 'jpeg',
  'image/png': 'png',
};
