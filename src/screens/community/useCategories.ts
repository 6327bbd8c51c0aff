import { useQuery } from '@tanstack/react-query';

import { commonCodes } from '@/api/commonCodes';
import { CommonCodeGroups } from '@/base/constants';

/** The categories of the parents' board, in the service's order. */
export const useCategories = () => useQuery(commonCodes(CommonCodeGroups.COMMUNITY_CTGRY));
