import { isWebAddress } from '@/base/safeAddress';
import { DeepLinkScheme } from '@/base/settings';

import { emitLink } from './links.web';

/**
 * Opens an address outside the application; false when nothing could open it. A page can't find out whether an
 * application opens a scheme, so it only tries the schemes that every browser knows.
 */
export async function openAddress(url: string) {
  if (url.startsWith(`${DeepLinkScheme}:`)) {
    emitLink(url);
    return true;
  }
  if (!isWebAddress(url) && !/^(mailto|tel|sms):/i.test(url)) return false;
  const link = document.createElement('a');
  link.href = url;
  link.rel = 'noopener noreferrer';
  if (isWebAddress(url)) link.target = '_blank';
  link.click();
  return true;
}
