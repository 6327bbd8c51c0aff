import { useGoBack } from '@/navigation/navigation';
import { useAppDispatch } from '@/store/hooks';
import { userInfo } from '@/store/user';

/** Ends a change of the profile: the screen below shows the new one. */
export function useProfileChanged() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return async () => {
    await dispatch(userInfo());
    goBack();
  };
}
