import { NavigationBar } from 'expo-navigation-bar';

import { StatusBar } from './statusBar';
import { OS } from './system';

/** Hides Android's system bars until they are swiped in, or brings them back. iOS needs no help. */
export async function fullScreen(on: boolean) {
  if (OS !== 'android') return;
  StatusBar.setHidden(on, 'fade');
  // Only a change is passed on, though the system may have brought the bar back by itself.
  NavigationBar.setHidden(!on);
  NavigationBar.setHidden(on);
}

export const onFullScreen = () => fullScreen(true);
export const offFullScreen = () => fullScreen(false);
