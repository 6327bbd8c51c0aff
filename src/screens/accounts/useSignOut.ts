import Spinner from '@/components/overlays/Spinner';
import { useAppDispatch } from '@/store/hooks';
import { logout } from '@/store/user';

const BUSY = 1500;

/** Ends the session, which leads to the home tab. */
export function useSignOut() {
  const dispatch = useAppDispatch();
  return async () => {
    Spinner.show();
    setTimeout(Spinner.hide, BUSY);
    await dispatch(logout());
  };
}
