import { AppLinkType } from '@/base/constants';
import { convertDynamicLinkToLink } from '@/navigation/links';
import { openAddress } from '@/platform/openAddress';

import { useAuthLinkTo } from './useAuthLinkTo';

/**
 * For banners, notifications and events, which the server leads on: gives what opens the address, inside or outside of
 * the application; nothing where it leads nowhere. Without `linkTy` the address alone decides.
 */
export function useServerLink() {
  const linkTo = useAuthLinkTo('screen');
  return (address: string | null | undefined, linkTy?: string) => {
    const path = linkTy === AppLinkType.OUT ? undefined : convertDynamicLinkToLink(address);
    if (path) return () => linkTo(path);
    if (!address || linkTy === AppLinkType.APP) return undefined;
    return () => void openAddress(address).catch(() => undefined);
  };
}
