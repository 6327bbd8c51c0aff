import { reloadAppAsync } from 'expo';
import { BackHandler, Platform } from 'react-native';

/** Ends the application. iOS lets no application end itself: there it begins anew. */
export function exitApp() {
  if (Platform.OS === 'ios') void reloadAppAsync();
  else BackHandler.exitApp();
}
