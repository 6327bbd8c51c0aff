import { ApplcGradeCode, CommonCodeGroups } from '@/base/constants';
import useCommonCode from '@/components/loading/useCommonCode';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserInfo, userTotalPayInfo } from '@/store/user';

import { useLoadForMember } from './forMembers';

/** The member's grade. `loadNow` false leaves loading it anew to `refresh`. */
export function useUserGrade(loadNow = true) {
  const dispatch = useAppDispatch();
  const userInfo = useAppSelector(getUserInfo);
  const grades = useCommonCode(CommonCodeGroups.APPLC_GRAD_CODE, false, true);
  useLoadForMember(() => dispatch(userTotalPayInfo()), loadNow);

  return {
    userInfo,
    /** Nothing until the names are loaded, and for a grade without one. */
    userGradeName: grades?.find(({ codeId }) => codeId === userInfo.applcGradCode)?.codeDc,
    isPremiumGrade: userInfo.applcGradCode === ApplcGradeCode.Premium,
    /** Never rejects: a failure is in the outcome. */
    refresh: () => dispatch(userTotalPayInfo()),
  };
}
