import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/store/hooks';

/**
 * Whether a member is there, also when her sign-in has ended and she is being asked to sign in again: what she saw stays.
 * What only members have is `enabled: useIsMember()` on a screen that guests see too. What only members may do asks by
 * `asMember` (`useCheckLogin`).
 */
export const useIsMember = () => useAppSelector(({ user }) => user.isLogin);

/** Another number for each sign-in, the same member's too; 0 for a guest. */
export const useSignInNumber = () => useAppSelector(({ user }) => (user.isLogin ? user.signIns : 0));

/** Loads anew what anybody may see once somebody has signed in or out: hearts and grades are that member's. */
export function useReloadForMember(reload: () => unknown) {
  const signInNumber = useSignInNumber();
  const before = useRef(signInNumber);
  const run = useEffectEvent(reload);
  useEffect(() => {
    if (signInNumber !== before.current) run();
    before.current = signInNumber;
  }, [signInNumber]);
}
