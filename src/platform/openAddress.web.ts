import { handOver } from './links.web';

const OWN_SCHEME = 'orimakyeluyelu:';
const inNewTab = ['http:', 'https:'];
const bySystem = ['mailto:', 'tel:', 'sms:'];

function schemeOf(url: string) {
  try {
    return new URL(url).protocol;
  } catch {
    return '';
  }
}

export const canOpen = async (url: string) => [OWN_SCHEME, ...inNewTab, ...bySystem].includes(schemeOf(url));

/** Opens an address outside the application; false when nothing could open it. */
export async function openAddress(url: string): Promise<boolean> {
  if (!(await canOpen(url))) return false;
  const scheme = schemeOf(url);
  if (scheme === OWN_SCHEME) {
    handOver(url);
    return true;
  }
  const link = document.createElement('a');
  link.href = url;
  link.rel = 'noopener noreferrer';
  if (inNewTab.includes(scheme)) link.target = '_blank';
  link.click();
  return true;
}
