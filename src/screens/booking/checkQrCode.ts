import { DeepLinkUrl, DynamicLinkUrl } from '@/base/settings';
import { resolveDynamicLink } from '@/platform/dynamicLinks';

/** The text stands at that address or below it; one that merely mentions it leads elsewhere. */
const isBelow = (text: string, address: string) =>
  text.startsWith(address) && /^([/?#]|$)/.test(text.slice(address.length));

/** What follows the "?" or the "#" belongs to whoever made the link. */
const numberInLink = (link: string | undefined) =>
  /ClassRegister\/(?:.*\/)?([^/]+)\/*$/.exec(link?.replace(/[?#].*/, '') ?? '')?.[1];

/** The number of the class whose code was read; nothing when it is another code. */
export async function checkQrCode(code: string | undefined) {
  const text = code?.trim() ?? '';
  if (isBelow(text, DynamicLinkUrl)) return numberInLink((await resolveDynamicLink(text)).url);
  return (isBelow(text, DeepLinkUrl) && numberInLink(text)) || /classNo=(\d+)/.exec(text)?.[1];
}
