import Popup, { hasLastWord, type PopupOptions } from '@/components/overlays/Popup';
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
  const isMember = () => store.getState().user.isLogin && !hasEnded();

  /** Whether a member is signed in; asks a guest to do so. */
  const checkLoginPopup = ({
    button = signInSheet.buttons,
    onSelect = signInSheet.onSelected,
  }: CheckLoginOptions = {}) => {
    if (isMember()) return true;
    if (!hasLastWord()) Popup.show({ ...signInSheet, buttons: button, onSelected: onSelect });
    return false;
  };

  /**
   * Does what only members may do. A guest may be a member whose stored sign-in is still being restored, or met a gap in
   * the network: it is tried before she is asked to sign in, or `onGuest` does that. Resolves when the action has ended.
   */
  const asMember = async (action: () => unknown, onGuest?: () => void) => {
    const screen = currentScreen();
    if (!isMember()) await tryKeptSignIn(dispatch, screen);
    if (currentScreen() !== screen) return;
    if (onGuest && !isMember()) onGuest();
    else if (checkLoginPopup()) await action();
  };
  return { isLogin, checkLoginPopup, asMember };
}
