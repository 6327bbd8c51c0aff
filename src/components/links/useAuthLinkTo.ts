import { useCheckLogin } from '@/components/members/useCheckLogin';
import { needsSignIn, openPath, routeOf } from '@/navigation/links';
import { whenNothingIsLost } from '@/navigation/whenNothingIsLost';

/**
 * The one way to open an in-app path: asks a guest to sign in where the screen is for members. What comes from outside
 * waits while it would end a payment or close a form; what is pressed on a screen opens at once.
 */
export function useAuthLinkTo(from: 'outside' | 'screen' = 'outside') {
  const { asMember } = useCheckLogin();
  return (path: string) => {
    const open = () => openPath(path);
    const follow = () => {
      if (needsSignIn(path)) void asMember(open);
      else open();
    };
    const name = routeOf(path)?.name;
    if (from === 'outside' && name) whenNothingIsLost(name, follow);
    else follow();
  };
}
