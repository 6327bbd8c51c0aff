import { NavigationBar } from 'expo-navigation-bar';

import { StatusBar } from './statusBar';
import { OS } from './system';

/** Hides Android's system bars until the parent swipes them in, or shows them again. iOS needs nothing. */
export async function fullScreen(on: boolean) {
  if (OS !== 'android') return;
  StatusBar.setHidden(on, 'fade');
  // The library ignores a value that it has already set, but the system may have shown the bar since: so set both.
  NavigationBar.setHidden(!on);
  NavigationBar.setHidden(on);
}

export const onFullScreen = () => fullScreen(true);
export const offFullScreen = () => fullScreen(false);
