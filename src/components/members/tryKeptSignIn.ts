import { whileBusy } from '@/components/overlays/whileBusy';
import { canRestore } from '@/store/signIn';
import type { AppDispatch } from '@/store/store';
import { autoLogin } from '@/store/user';

/** Signs in with what is kept, if anything: a gap in the network has passed, or another tab has signed in meanwhile. */
export async function tryKeptSignIn(dispatch: AppDispatch, screen?: string) {
  if (await canRestore()) await whileBusy(dispatch(autoLogin()), screen);
}
