import Toast from '@/components/overlays/Toast';

import { useCheckLogin } from './useCheckLogin';

const tellGuest = () => void Toast.show('로그인 후 이용해주세요');

/** Does what only members may do; a guest, who may go on reading, is told in passing. */
export function useMembersOnly() {
  const { asMember } = useCheckLogin();
  return (action: () => unknown) => asMember(action, tellGuest);
}
