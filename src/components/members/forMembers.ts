import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/store/hooks';

/** Whether a member is there. What only members have is `enabled: useIsMember()` on a screen that guests see too. */
export const useIsMember = () => useAppSelector(({ user }) => user.isLogin);

/** Another number for each sign-in, the same member's too; 0 for a guest. */
export const useSignIn = () => useAppSelector(({ user }) => (user.isLogin ? user.signIns : 0));

/** Loads anew what anybody may see once somebody has signed in or out: hearts and grades are that member's. */
export function useReloadForMember(reload: () => unknown) {
  const signIn = useSignIn();
  const before = useRef(signIn);
  const run = useEffectEvent(reload);
  useEffect(() => {
    if (signIn !== before.current) run();
    before.current = signIn;
  }, [signIn]);
}
