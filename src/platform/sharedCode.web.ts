import 'expo'; // brings the loader

type Scope = typeof globalThis & { __loadBundleAsync?: (path: string) => Promise<void> };
const scope: Scope = globalThis;
const load = scope.__loadBundleAsync;
const shared = globalThis.document?.getElementById('shared-code')?.getAttribute('href');

/** Screens that load on first use wait for the code that they share. What could not be fetched is fetched anew. */
if (load && shared) {
  scope.__loadBundleAsync = (path) => load(shared).then(() => load(path));
  // An address that leads past the home tab needs it soon.
  if (location.pathname !== '/') load(shared).catch(() => undefined);
}
