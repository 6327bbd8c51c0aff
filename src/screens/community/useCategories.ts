import { useEffect, useState } from 'react';

import { CommonCodeGroups } from '@/base/constants';
import { getCommunityCodes } from '@/store/common';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The categories of the parents' board in the server's order; loads them when there are none yet. */
export function useCategories() {
  const categories = useAppSelector((state) => state.common.codes[CommonCodeGroups.COMMUNITY_CTGRY]);
  const dispatch = useAppDispatch();
  const [failed, setFailed] = useState(false);
  const missing = !categories && !failed;
  useEffect(() => {
    if (missing) void dispatch(getCommunityCodes()).then(({ meta }) => setFailed(meta.requestStatus === 'rejected'));
  }, [missing, dispatch]);
  return { categories, failed, tryAgain: () => setFailed(false) };
}
