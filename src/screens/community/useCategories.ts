import { useEffect } from 'react';

import { CommonCodeGroups } from '@/base/constants';
import { getCommunityCodes } from '@/store/common';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The categories of the parents' board in the server's order; loads them when there are none yet. */
export function useCategories() {
  const categories = useAppSelector((state) => state.common.codes[CommonCodeGroups.COMMUNITY_CTGRY]);
  const dispatch = useAppDispatch();
  const missing = !categories;
  useEffect(() => {
    if (missing) void dispatch(getCommunityCodes());
  }, [missing, dispatch]);
  return categories;
}
