import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/store/hooks';

/** Loads anew what anybody may see once somebody has signed in or out: hearts and grades are that member's. */
export function useReloadForMember(reload: () => unknown) {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const before = useRef(isLogin);
  const run = useEffectEvent(reload);
  useEffect(() => {
    if (isLogin !== before.current) run();
    before.current = isLogin;
  }, [isLogin]);
}
