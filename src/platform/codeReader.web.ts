import { BarcodeDetector, prepareZXingModule, type BarcodeFormat } from 'barcode-detector/ponyfill';

import type { PickedPhoto } from './pickedPhoto';

prepareZXingModule({ overrides: { locateFile: () => '/wasm/zxing_reader.wasm' } });

/** Makes a function that finds the text of the first code in a picture. */
export const codeFinder = (formats: BarcodeFormat[]) => {
  const detector = new BarcodeDetector({ formats });
  return async (picture: ImageBitmapSource) => (await detector.detect(picture))[0]?.rawValue || undefined;
};

/** The text of the first QR code in a picture; undefined when it shows none. */
export const readCode = async ({ file }: PickedPhoto): Promise<string | undefined> =>
  file && codeFinder(['qr_code'])(file);
