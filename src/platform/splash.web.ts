/** Takes the page's own splash away with a fade; harmless when it is gone already. */
export async function hideSplash() {
  const splash = globalThis.document?.getElementById('splash');
  if (!splash) return;
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), 300);
}
