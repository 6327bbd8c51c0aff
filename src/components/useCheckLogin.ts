import { navigationContainerRef } from '@/navigation/navigation';
import { useAppSelector, useAppStore } from '@/store/hooks';

import Popup, { type PopupOptions } from './overlays/Popup';
import Spinner from './overlays/Spinner';

type CheckLoginOptions = {
  button?: PopupOptions['buttons'];
  onSelect?: (buttonIndex: number | null) => void;
  /** Goes on with what was asked for, when a sign-in that was still being restored turned out good. */
  onMember?: () => void;
  /** In place of the question: where a guest is only told. */
  onGuest?: () => void;
};

const openLogin = () => {
  if (navigationContainerRef.isReady()) navigationContainerRef.navigate('Login');
};

/** Guards what only members may do: the check answers at once and asks a guest to sign in. */
export function useCheckLogin() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const store = useAppStore();
  const checkLoginPopup = ({ button = '확인', onSelect = openLogin, onMember, onGuest }: CheckLoginOptions = {}) => {
    if (isLogin) return true;
    const ask =
      onGuest ??
      (() =>
        void Popup.show({
          title: '로그인 필요',
          message: '로그인을 해주세요.',
          buttons: button,
          onSelected: onSelect,
        }));
    if (!store.getState().user.isRestoring) {
      ask();
      return false;
    }
    // Right after the start a member isn't known yet, and must not be taken for a guest.
    Spinner.show();
    const stop = store.subscribe(() => {
      const { user } = store.getState();
      if (user.isRestoring) return;
      stop();
      Spinner.hide();
      if (user.isLogin) onMember?.();
      else ask();
    });
    return false;
  };
  /** Does what only members may do; while a sign-in is being restored, as soon as that has turned out good. */
  const asMember = (action: () => void, onGuest?: () => void) => {
    if (checkLoginPopup({ onMember: action, onGuest })) action();
  };
  return { isLogin, checkLoginPopup, asMember };
}
