/** The page's own splash fades. */
export async function hideSplash() {
  const splash = globalThis.document?.getElementById('splash');
  if (splash) splash.style.opacity = '0';
}
