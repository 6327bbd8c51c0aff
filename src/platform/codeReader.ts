import { scanFromURLAsync } from 'expo-camera';

import type { PickedPhoto } from './pickedPhoto';

/** The text of the first QR code in a picture; undefined when it shows none. */
export async function readCode({ path }: PickedPhoto): Promise<string | undefined> {
  const [code] = await scanFromURLAsync(path, ['qr']);
  return code?.data || undefined;
}
