import { useState } from 'react';

import { useAppSelector } from '@/store/hooks';

/**
 * Data of a member, for a screen that stays open when the sign-in ends: until somebody is signed in again it is what was
 * there last, instead of nothing.
 */
export function useLastAsMember<Data>(data: Data) {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const [last, setLast] = useState(data);
  if (isLogin && data !== last) setLast(data);
  return isLogin ? data : last;
}
