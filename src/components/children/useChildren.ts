import { useQuery } from '@tanstack/react-query';

import { savedChildren } from '@/api/mypage';
import { useAppSelector } from '@/store/hooks';

/** The member's children. */
export function useChildren() {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  return useQuery({ ...savedChildren, enabled: isLogin });
}
