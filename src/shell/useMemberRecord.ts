import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { requestGetUserInfo } from '@/api/auth';
import { useIsMember } from '@/components/members/forMembers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserInfo } from '@/store/user';

/** The store has the member's record from the sign-in. Once something about it has changed, it follows the service. */
export function useMemberRecord() {
  const dispatch = useAppDispatch();
  // Not the whole state: each change of it would begin the drawing of the first screen anew.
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
