import { Linking } from 'react-native';

export const canOpen = (url: string) => Linking.canOpenURL(url).catch(() => false);

/** Opens an address outside the application; false when nothing could open it. */
export const openAddress = (url: string): Promise<boolean> =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );
