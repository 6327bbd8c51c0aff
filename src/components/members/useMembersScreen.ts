import { useEffect, useEffectEvent } from 'react';

import { useAppSelector } from '@/store/hooks';

import { useCheckLogin } from './useCheckLogin';

/** For a screen of members that links can open: asks a guest to sign in; tells whether a member is there to load for. */
export function useMembersScreen() {
  const { isLogin, asMember } = useCheckLogin();
  const isKnown = useAppSelector((state) => state.user.finishAutoLogin);
  const ask = useEffectEvent(() => void asMember(() => undefined));
  useEffect(() => {
    if (isKnown) ask();
  }, [isKnown]);
  return isLogin;
}
