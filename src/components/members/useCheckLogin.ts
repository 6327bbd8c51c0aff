import Popup, { type PopupOptions } from '@/components/overlays/Popup';
import { currentScreen } from '@/navigation/navigation';
import { useAppDispatch } from '@/store/hooks';

import { isSignedIn, useIsMember } from './forMembers';
import { signInSheet } from './signInSheet';
import { restoreSignIn } from './restoreSignIn';

type CheckLoginOptions = { button?: PopupOptions['buttons']; onSelect?: PopupOptions['onSelected'] };

/** Guards actions that only members may do. */
export function useCheckLogin() {
  const isLogin = useIsMember();
  const dispatch = useAppDispatch();

  /** Returns whether a member is signed in; if not, a popup asks to sign in. */
  const checkLoginPopup = ({
    button = signInSheet.buttons,
    onSelect = signInSheet.onSelected,
  }: CheckLoginOptions = {}) => {
    if (isSignedIn()) return true;
    Popup.showSignInQuestion({ ...signInSheet, buttons: button, onSelected: onSelect });
    return false;
  };

  /**
   * Runs an action that only members may do; resolves when it has ended. The stored sign-in is tried first, as it may
   * still be restoring or may have failed without a network. A guest is then asked to sign in, or `onGuest` runs.
   */
  const asMember = async (action: () => unknown, onGuest?: () => void) => {
    const screen = currentScreen();
    if (!isSignedIn()) await restoreSignIn(dispatch, screen);
    if (currentScreen() !== screen) return;
    if (onGuest && !isSignedIn()) onGuest();
    else if (checkLoginPopup()) await action();
  };
  /** Asks a guest to sign in, without an action to run afterwards. */
  const askGuest = (onGuest?: () => void) => asMember(() => undefined, onGuest);
  return { isLogin, checkLoginPopup, askGuest, asMember };
}
