import { requireOptionalNativeModule } from 'expo';
import { File } from 'expo-file-system';
import { Share } from 'react-native';

import { OS } from './system';

// Of expo-intent-launcher only its native side is needed.
type Launcher = {
  startActivity: (action: string, details: { data: string; type?: string; flags: number }) => Promise<unknown>;
};
const MAY_READ = 1;

/** Hands a downloaded file to the system: to a viewer of its type, or on iOS to the share sheet. */
export async function openFile(path: string, type?: string) {
  if (OS === 'ios') await Share.share({ url: path });
  else
    await requireOptionalNativeModule<Launcher>('ExpoIntentLauncher')?.startActivity('android.intent.action.VIEW', {
      data: new File(path).contentUri,
      type,
      flags: MAY_READ,
    });
}
