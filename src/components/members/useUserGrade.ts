import { useEffect } from 'react';

import { ApplcGradeCode, CommonCodeGroups } from '@/base/constants';
import useCommonCode from '@/components/loading/useCommonCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserInfo, userTotalPayInfo } from '@/store/user';

/** The member's grade. `loadNow` false leaves loading it anew to `refresh`. */
export function useUserGrade(loadNow = true) {
  const dispatch = useAppDispatch();
  const isLogin = useAppSelector((state) => state.user.isLogin);
  const userInfo = useAppSelector(getUserInfo);
  const grades = useCommonCode(CommonCodeGroups.APPLC_GRAD_CODE, false, true);
  useEffect(() => {
    // The server would answer a guest by ending the session.
    if (loadNow && isLogin) void dispatch(userTotalPayInfo());
  }, [dispatch, loadNow, isLogin]);

  return {
    userInfo,
    /** Nothing until the names are loaded, and for a grade without one. */
    userGradeName: grades?.find(({ codeId }) => codeId === userInfo.applcGradCode)?.codeDc,
    isPremiumGrade: userInfo.applcGradCode === ApplcGradeCode.Premium,
    /** Never rejects: a failure is in the outcome. */
    refresh: () => dispatch(userTotalPayInfo()),
  };
}
