import { useCheckLogin } from '@/components/members/useCheckLogin';
import { needsSignIn, routeOf } from '@/navigation/links';
import { openByName } from '@/navigation/openByName';
import { whenNothingIsLost } from '@/navigation/whenNothingIsLost';

/**
 * The one way to open an in-app path: asks a guest to sign in where the screen is for members. What comes from outside
 * waits while she pays or is asked to sign in again; what is pressed on a screen opens at once.
 */
export function useAuthLinkTo(from: 'outside' | 'screen' = 'outside') {
  const { asMember } = useCheckLogin();
  return (path: string) => {
    const route = routeOf(path);
    const open = () => route && openByName(route.name, route.params);
    const follow = () => {
      if (needsSignIn(path)) void asMember(open);
      else open();
    };
    if (from === 'outside') whenNothingIsLost(follow);
    else follow();
  };
}
