import { useEffect, useEffectEvent } from 'react';

import { getCommonCodes } from './common';
import { useAppDispatch, useAppSelector } from './hooks';

/** The held codes of a group; loads them on request, always or only when there are none yet. */
export default function useCommonCode(group: string, reload = false, loadIfMissing = false) {
  const codes = useAppSelector((state) => state.common.codes[group]);
  const dispatch = useAppDispatch();
  const load = useEffectEvent(() => {
    if (reload || (loadIfMissing && !codes)) void dispatch(getCommonCodes(group));
  });
  useEffect(() => load(), [reload, loadIfMissing]);
  return codes;
}
