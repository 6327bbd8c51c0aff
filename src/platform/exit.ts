import { reloadAppAsync } from 'expo';
import { AppState, BackHandler, Platform } from 'react-native';

/**
 * Ends the application. No system quite lets it: Android takes it off the screen but keeps it running, so that it
 * begins anew when the parent comes back; iOS doesn't even do that, and there it begins anew at once.
 */
export function exitApp() {
  if (Platform.OS === 'ios') return void reloadAppAsync();
  AppState.addEventListener('change', (state) => {
    if (state === 'active') void reloadAppAsync();
  });
  BackHandler.exitApp();
}

/** Ends the application behind another one that it has opened; false where it stays open. */
export function exitBehind() {
  exitApp();
  return true;
}
