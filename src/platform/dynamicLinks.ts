// The dynamic-link service no longer exists: its links arrive as ordinary links of the web origin.

export type DynamicLink = { url?: string };

/** The dynamic link that started the application. */
export const getInitialDynamicLink = async (): Promise<DynamicLink | null> => null;

/** Dynamic links that reach the running application. */
export const watchDynamicLinks = (_listener: (link: DynamicLink) => void) => () => undefined;

/** The long link behind a short one: its `link` parameter, or the address that it redirects to. */
export async function resolveDynamicLink(shortLink: string): Promise<DynamicLink> {
  const carried = new URL(shortLink).searchParams.get('link');
  return { url: carried ?? (await fetch(shortLink)).url };
}
