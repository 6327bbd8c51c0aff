import { useQuery } from '@tanstack/react-query';

import { requestGetUserTotalPayInfo } from '@/api/auth';
import { ApplcGradeCode, CommonCodeGroups } from '@/base/constants';
import useCommonCode from '@/components/loading/useCommonCode';
import { useAppSelector } from '@/store/hooks';
import { getUserInfo } from '@/store/user';

import { useIsMember } from './forMembers';

/** The member's grade. With `loadNow` false, only `refresh` loads it. */
export function useUserGrade(loadNow = true) {
  const grades = useCommonCode(CommonCodeGroups.APPLC_GRAD_CODE, false, true);
  const { data, refetch } = useQuery({
    queryKey: ['UserGrade'],
    queryFn: requestGetUserTotalPayInfo,
    enabled: useIsMember() && loadNow, // the server would end the session after a guest's request
  });
  const userInfo = { ...useAppSelector(getUserInfo), ...data };

  return {
    userInfo,
    /** Undefined until the names have loaded, and for a grade without a name. */
    userGradeName: grades?.find(({ codeId }) => codeId === userInfo.applcGradCode)?.codeDc,
    isPremiumGrade: userInfo.applcGradCode === ApplcGradeCode.Premium,
    /** Never rejects: the result holds the error. */
    refresh: refetch,
  };
}
