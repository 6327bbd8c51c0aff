import { Linking } from 'react-native';

import { isSafeAddress } from '@/base/safeAddress';

/** Opens an address outside the application; false when nothing could open it. */
export async function openAddress(url: string) {
  if (!isSafeAddress(url)) return false;
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
}
