import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/store/hooks';

/** Whether a member is there. What only members have is `enabled: useIsMember()` on a screen that guests see too. */
export const useIsMember = () => useAppSelector(({ user }) => user.isLogin);

/** Another number for each sign-in, 0 for a guest. */
const useSignIn = () => useAppSelector(({ user }) => (user.isLogin ? user.signIns : 0));

/** Loads what belongs to the member whenever one has signed in, the same one too. */
export function useLoadForMember(load: () => unknown, active = true) {
  const signIn = useSignIn();
  const run = useEffectEvent(load);
  useEffect(() => {
    if (active && signIn) run();
  }, [active, signIn]);
}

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
