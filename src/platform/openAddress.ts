import { Linking } from 'react-native';

import { isSafeAddress } from '@/base/safeAddress';

export const canOpen = async (url: string) => isSafeAddress(url) && Linking.canOpenURL(url).catch(() => false);

/** Opens an address outside the application; false when nothing could open it. */
export async function openAddress(url: string) {
  if (!isSafeAddress(url)) return false;
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
}
