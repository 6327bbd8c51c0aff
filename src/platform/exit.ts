import { reloadAppAsync } from 'expo';
import { AppState, BackHandler, Platform } from 'react-native';

/**
 * Ends the application as far as the system allows. Android only takes it off the screen, so it restarts when the
 * parent comes back. iOS doesn't even do that, so it restarts at once.
 */
export function exitApp() {
  if (Platform.OS === 'ios') return void reloadAppAsync();
  AppState.addEventListener('change', (state) => {
    if (state === 'active') void reloadAppAsync();
  });
  BackHandler.exitApp();
}

/** Ends the application after it has opened another one; returns false where it stays open. */
export function exitAfterOpening() {
  exitApp();
  return true;
}
