import { useCheckLogin } from '@/components/members/useCheckLogin';
import { needsSignIn, routeOf } from '@/navigation/links';
import { whenNothingIsLost } from '@/navigation/whenNothingIsLost';

import { openFromScreen } from './openFromScreen';

/**
 * The one way to open an in-app path: asks a guest to sign in where the screen is for members. What comes from outside
 * waits while it would end a payment or close a form; what is pressed on a screen opens at once.
 */
export function useAuthLinkTo(from: 'outside' | 'screen' = 'outside') {
  const { asMember } = useCheckLogin();
  return (path: string) => {
    const route = routeOf(path);
    const open = () => route && openFromScreen(route.name, route.params);
    const follow = () => {
      if (needsSignIn(path)) void asMember(open);
      else void open();
    };
    if (from === 'outside' && route) whenNothingIsLost(route.name, follow);
    else follow();
  };
}
