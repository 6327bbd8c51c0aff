import Popup, { type PopupOptions } from '@/components/overlays/Popup';
import { whileBusy } from '@/components/overlays/whileBusy';
import { currentScreen, navigationContainerRef } from '@/navigation/navigation';
import { useAppSelector, useAppStore } from '@/store/hooks';

type CheckLoginOptions = {
  button?: PopupOptions['buttons'];
  onSelect?: (buttonIndex: number | null) => void;
};

const openLogin = () => {
  if (navigationContainerRef.isReady()) navigationContainerRef.navigate('Login');
};

/** Guards what only members may do. */
export function useCheckLogin() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const store = useAppStore();

  /** Whether a member is signed in; asks a guest to do so. */
  const checkLoginPopup = ({ button = '확인', onSelect = openLogin }: CheckLoginOptions = {}) => {
    if (store.getState().user.isLogin) return true;
    Popup.show({ title: '로그인 필요', message: '로그인을 해주세요.', buttons: button, onSelected: onSelect });
    return false;
  };

  /** Right after the start a member isn't known yet, and must not be taken for a guest. */
  const restored = () =>
    new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        if (store.getState().user.isRestoring) return;
        stop();
        resolve();
      });
    });

  /**
   * Does what only members may do: at once, or as soon as a stored sign-in has been restored. Asks a guest to sign in,
   * or leaves that to `onGuest`. Resolves when the action has ended.
   */
  const asMember = async (action: () => unknown, onGuest?: () => void) => {
    if (store.getState().user.isRestoring) {
      const screen = currentScreen();
      await whileBusy(restored());
      if (currentScreen() !== screen) return;
    }
    if (onGuest && !store.getState().user.isLogin) onGuest();
    else if (checkLoginPopup()) await action();
  };
  return { isLogin, checkLoginPopup, asMember };
}
