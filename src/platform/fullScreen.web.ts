/** Has the page take the whole screen, or give it back. Browsers may refuse, which changes nothing. */
export function fullScreen(on: boolean) {
  const change = on
    ? document.documentElement.requestFullscreen?.()
    : document.fullscreenElement && document.exitFullscreen();
  void Promise.resolve(change).catch(() => undefined);
}
