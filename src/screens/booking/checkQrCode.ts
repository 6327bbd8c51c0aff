import { DeepLinkUrl, DynamicLinkUrl } from '@/base/settings';
import { resolveDynamicLink } from '@/platform/dynamicLinks';

/** Whether the text is that address or a page below it. Links of other sites may contain the address too. */
const isBelow = (text: string, address: string) =>
  text.startsWith(address) && /^([/?#]|$)/.test(text.slice(address.length));

/** The class number at the end of a link. What follows "?" or "#" is ignored, as it can be anything. */
const numberInLink = (link: string | undefined) =>
  /ClassRegister\/(?:.*\/)?([^/]+)\/*$/.exec(link?.replace(/[?#].*/, '') ?? '')?.[1];

/** The number of the class that a scanned code stands for; undefined if it is no class's code. */
export async function checkQrCode(code: string | undefined) {
  const text = code?.trim() ?? '';
  if (isBelow(text, DynamicLinkUrl)) return numberInLink((await resolveDynamicLink(text)).url);
  return (isBelow(text, DeepLinkUrl) && numberInLink(text)) || /classNo=(\d+)/.exec(text)?.[1];
}
