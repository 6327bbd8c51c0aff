import { requireOptionalNativeModule } from 'expo';

import { StatusBar } from './statusBar';
import { OS } from './system';

// Of expo-navigation-bar only its native side is needed.
type NavigationBar = { setHidden: (hidden: boolean) => Promise<void> };

/** Hides Android's system bars until they are swiped in, or brings them back. iOS needs no help. */
export async function fullScreen(on: boolean) {
  if (OS !== 'android') return;
  StatusBar.setHidden(on, 'fade');
  await requireOptionalNativeModule<NavigationBar>('ExpoNavigationBar')
    ?.setHidden(on)
    .catch(() => undefined);
}

export const onFullScreen = () => fullScreen(true);
export const offFullScreen = () => fullScreen(false);
