import Popup, { type PopupOptions } from '@/components/overlays/Popup';
import { currentScreen } from '@/navigation/navigation';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { hasEnded } from '@/store/signIn';

import { useIsMember } from './forMembers';
import { signInSheet } from './signInSheet';
import { tryKeptSignIn } from './tryKeptSignIn';

type CheckLoginOptions = { button?: PopupOptions['buttons']; onSelect?: PopupOptions['onSelected'] };

/** Guards what only members may do. */
export function useCheckLogin() {
  const isLogin = useIsMember();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  /** Not so for a member whose sign-in has ended; `isLogin` still holds then. */
  const isSignedIn = () => store.getState().user.isLogin && !hasEnded();

  /** Whether a member is signed in; asks a guest to do so. */
  const checkLoginPopup = ({
    button = signInSheet.buttons,
    onSelect = signInSheet.onSelected,
  }: CheckLoginOptions = {}) => {
    if (isSignedIn()) return true;
    Popup.showSignInQuestion({ ...signInSheet, buttons: button, onSelected: onSelect });
    return false;
  };

  /**
   * Does what only members may do. A guest may be a member whose stored sign-in is still being restored, or met a gap in
   * the network: it is tried before she is asked to sign in, or `onGuest` does that. Resolves when the action has ended.
   */
  const asMember = async (action: () => unknown, onGuest?: () => void) => {
    const screen = currentScreen();
    if (!isSignedIn()) await tryKeptSignIn(dispatch, screen);
    if (currentScreen() !== screen) return;
    if (onGuest && !isSignedIn()) onGuest();
    else if (checkLoginPopup()) await action();
  };
  /** Asks a guest to sign in, in the same way. */
  const askGuest = (onGuest?: () => void) => asMember(() => undefined, onGuest);
  return { isLogin, checkLoginPopup, askGuest, asMember };
}
