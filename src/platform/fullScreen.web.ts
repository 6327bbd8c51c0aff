import { browser } from './browser.web';

/** Switches the browser's full screen on or off. Browsers allow it only right after a tap. */
export async function fullScreen(on: boolean) {
  try {
    if (!on) await (document.fullscreenElement && document.exitFullscreen());
    else if (browser.navigator?.userActivation?.isActive ?? true)
      await (document.documentElement as Partial<HTMLElement>).requestFullscreen?.();
  } catch {
    // The browser refused, and the page stays as it is.
  }
}

export const onFullScreen = () => fullScreen(true);
export const offFullScreen = () => fullScreen(false);
