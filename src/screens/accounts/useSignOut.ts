import Spinner from '@/components/overlays/Spinner';
import { useNavigation } from '@/navigation/navigation';
import { useAppDispatch } from '@/store/hooks';
import { logout } from '@/store/user';

const BUSY = 1500;

/** Ends the session and leads to the home tab, which closes every screen over it. */
export function useSignOut() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return async () => {
    Spinner.show();
    setTimeout(Spinner.hide, BUSY);
    await dispatch(logout());
    navigation.navigate('Home');
  };
}
