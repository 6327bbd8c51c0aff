import { DeepLinkUrl, DynamicLinkUrl } from '@/base/settings';
import { resolveDynamicLink } from '@/platform/dynamicLinks';

/** The text stands at that address or below it; one that merely mentions it leads elsewhere. */
const isBelow = (text: string, address: string) =>
  text.startsWith(address) && /^([/?#]|$)/.test(text.slice(address.length));

const PATH = 'ClassRegister/';
const numberInLink = (link: string | undefined) =>
  link?.includes(PATH) ? link.replace(/[?#].*/, '').slice(link.lastIndexOf('/') + 1) || undefined : undefined;

/** The number of the class whose code was read; nothing when it is another code. */
export async function checkQrCode(code: string | undefined) {
  const text = code?.trim() ?? '';
  if (isBelow(text, DynamicLinkUrl)) return numberInLink((await resolveDynamicLink(text)).url);
  return (isBelow(text, DeepLinkUrl) && numberInLink(text)) || /classNo=(\d+)/.exec(text)?.[1];
}
