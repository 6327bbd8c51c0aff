import { browser } from './browser.web';

/** Has the page take the whole screen, or give it back. Browsers allow it only right after a tap. */
export async function fullScreen(on: boolean) {
  try {
    if (!on) await (document.fullscreenElement && document.exitFullscreen());
    else if (browser.navigator?.userActivation?.isActive ?? true)
      await (document.documentElement as Partial<HTMLElement>).requestFullscreen?.();
  } catch {
    // It stays as it is.
  }
}

export const onFullScreen = () => fullScreen(true);
export const offFullScreen = () => fullScreen(false);
