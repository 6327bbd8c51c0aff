import { navigationContainerRef } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { store } from '@/store/store';

import Popup, { type PopupOptions } from './overlays/Popup';

type CheckLoginOptions = { button?: PopupOptions['buttons']; onSelect?: (buttonIndex: number | null) => void };

const openLogin = () => {
  // At the start the stored sign-in may have been accepted while the popup stood there.
  if (store.getState().user.isLogin || !navigationContainerRef.isReady()) return;
  navigationContainerRef.navigate('Login');
};

/** Guards what only members may do: the check answers at once and asks a guest to sign in. */
export function useCheckLogin() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const checkLoginPopup = ({ button = '확인', onSelect = openLogin }: CheckLoginOptions = {}) => {
    if (isLogin) return true;
    Popup.show({ title: '로그인 필요', message: '로그인을 해주세요.', buttons: button, onSelected: onSelect });
    return false;
  };
  return { isLogin, checkLoginPopup };
}
