/** Has the page take the whole screen, or give it back. Browsers allow it only right after a tap. */
export async function fullScreen(on: boolean) {
  try {
    if (!on) await (document.fullscreenElement && document.exitFullscreen());
    else if (navigator.userActivation?.isActive ?? true) await document.documentElement.requestFullscreen?.();
  } catch {
    // It stays as it is.
  }
}

export const onFullScreen = () => fullScreen(true);
export const offFullScreen = () => fullScreen(false);
