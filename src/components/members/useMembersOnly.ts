import Toast from '@/components/overlays/Toast';

import { useCheckLogin } from './useCheckLogin';

const showGuestMessage = () => void Toast.show('로그인 후 이용해주세요');

/** Runs an action that only members may do. Guests see a short message and can go on reading. */
export function useMembersOnly() {
  const { asMember } = useCheckLogin();
  return (action: () => unknown) => asMember(action, showGuestMessage);
}
