import { useQuery } from '@tanstack/react-query';

import { requestGetUserTotalPayInfo } from '@/api/auth';
import { ApplcGradeCode, CommonCodeGroups } from '@/base/constants';
import useCommonCode from '@/components/loading/useCommonCode';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

import { useIsMember } from './forMembers';

/** The member's grade. `loadNow` false leaves loading it anew to `refresh`. */
export function useUserGrade(loadNow = true) {
  const grades = useCommonCode(CommonCodeGroups.APPLC_GRAD_CODE, false, true);
  const { data, refetch } = useQuery({
    queryKey: ['UserGrade'],
    queryFn: requestGetUserTotalPayInfo,
    enabled: useIsMember() && loadNow, // the server would answer a guest by ending the session
  });
  const userInfo = { ...useAppSelector(getUserInfo), ...data };

  return {
    userInfo,
    /** Nothing until the names are loaded, and for a grade without one. */
    userGradeName: grades?.find(({ codeId }) => codeId === userInfo.applcGradCode)?.codeDc,
    isPremiumGrade: userInfo.applcGradCode === ApplcGradeCode.Premium,
    /** Never rejects: a failure is in the outcome. */
    refresh: refetch,
  };
}
