import { isWebAddress } from '@/base/safeAddress';
import { DeepLinkScheme } from '@/base/settings';

import { handOver } from './links.web';

const isOwn = (url: string) => url.startsWith(`${DeepLinkScheme}:`);
const isForSystem = (url: string) => /^(mailto|tel|sms):/i.test(url);

/** A page can't learn whether an application answers to a scheme, so only those count that any browser knows. */
const canOpen = async (url: string) => isOwn(url) || isForSystem(url) || isWebAddress(url);

/** Opens an address outside the application; false when nothing could open it. */
export async function openAddress(url: string) {
  if (isOwn(url)) {
    handOver(url);
    return true;
  }
  if (!(await canOpen(url))) return false;
  const link = document.createElement('a');
  link.href = url;
  link.rel = 'noopener noreferrer';
  if (isWebAddress(url)) link.target = '_blank';
  link.click();
  return true;
}
