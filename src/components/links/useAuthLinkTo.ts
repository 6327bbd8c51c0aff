import { useCheckLogin } from '@/components/members/useCheckLogin';
import { needsSignIn, openPath } from '@/navigation/links';

/** The one way to open an in-app path: asks a guest to sign in where the screen is for members. */
export function useAuthLinkTo() {
  const { asMember } = useCheckLogin();
  return (path: string) => {
    const open = () => openPath(path);
    if (needsSignIn(path)) void asMember(open);
    else open();
  };
}
