import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { requestGetUserInfo } from '@/api/auth';
import { useIsMember } from '@/components/members/forMembers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInfo } from '@/store/user';

/** Keeps the member's record in the store up to date. The sign-in loads it first, this query after each change. */
export function useMemberRecord() {
  const dispatch = useAppDispatch();
  // Selects only these values: any other change of the state would interrupt and restart the first render.
  const isLogin = useIsMember();
  const mberNo = useAppSelector((state) => state.user.auth.mberNo);
  const { data } = useQuery({
    queryKey: ['UserInfo', mberNo],
    queryFn: () => requestGetUserInfo(),
    enabled: isLogin,
    initialData: null,
    staleTime: Infinity,
  });
  useEffect(() => {
    if (data) dispatch(setUserInfo(data));
  }, [data, dispatch]);
}
