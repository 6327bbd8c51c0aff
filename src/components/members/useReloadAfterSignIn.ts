import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/store/hooks';

/** Loads anew what a guest was shown once somebody has signed in: hearts and grades are that member's. */
export function useReloadAfterSignIn(reload: () => unknown) {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const before = useRef(isLogin);
  const run = useEffectEvent(reload);
  useEffect(() => {
    if (isLogin && !before.current) run();
    before.current = isLogin;
  }, [isLogin]);
}
