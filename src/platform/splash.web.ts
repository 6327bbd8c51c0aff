import { browser } from './browser.web';

/** Fades out the splash of the HTML page. */
export async function hideSplash() {
  const splash = browser.document?.getElementById('splash');
  if (splash) splash.style.opacity = '0';
}
