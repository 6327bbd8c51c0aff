import type { UploadFile } from '@/base/uploadFile';

import { OS } from './system';

type PickedImage = { path: string; mime: string; height?: number; width?: number; size?: number; file?: Blob };

/** Makes a file for a form from a picked picture. */
export function ImageToFile({ path, mime, height, width, size, file }: PickedImage): UploadFile {
  return {
    name: path.slice(path.lastIndexOf('/') + 1),
    type: mime,
    uri: OS === 'ios' ? path.replace('file://', '') : path,
    height,
    width,
    size,
    file,
  };
}
