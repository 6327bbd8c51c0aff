import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { Share } from 'react-native';

import { OS } from './system';

const MAY_READ = 1;

/** Hands a downloaded file to the system: to a viewer of its type, or on iOS to the share sheet. */
export async function openFile(path: string, type?: string) {
  if (OS === 'ios') await Share.share({ url: path });
  else
    await startActivityAsync('android.intent.action.VIEW', { data: new File(path).contentUri, type, flags: MAY_READ });
}
