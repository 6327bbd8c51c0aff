import { browser } from './browser.web';

/** The page's own splash fades. */
export async function hideSplash() {
  const splash = browser.document?.getElementById('splash');
  if (splash) splash.style.opacity = '0';
}
