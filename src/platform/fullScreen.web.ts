/** Has the page take the whole screen, or give it back. Browsers may refuse, which changes nothing. */
export async function fullScreen(on: boolean) {
  try {
    if (on) await document.documentElement.requestFullscreen?.();
    else if (document.fullscreenElement) await document.exitFullscreen();
  } catch {
    // It stays as it is.
  }
}
