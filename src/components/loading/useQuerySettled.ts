import type { RefetchOptions, UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useNavigation } from '@/navigation/navigation';

type Times = Pick<UseQueryResult, 'dataUpdatedAt' | 'errorUpdatedAt'>;

/**
 * Calls `onSettled` each time a query has succeeded or failed. It watches the timestamps, as a response equal to the
 * last one changes nothing else.
 */
export function useQuerySettled({ dataUpdatedAt, errorUpdatedAt }: Times, onSettled: (succeeded: boolean) => void) {
  const report = useEffectEvent(onSettled);
  useEffect(() => {
    if (dataUpdatedAt || errorUpdatedAt) report(dataUpdatedAt > errorUpdatedAt);
  }, [dataUpdatedAt, errorUpdatedAt]);
}

/** Reloads when the screen opens, each time it gets the focus again, and when `active` becomes true meanwhile. */
export function useRefetchOnFocus(refetches: ((options: RefetchOptions) => unknown)[], active = true) {
  const navigation = useNavigation();
  const run = useEffectEvent(() => {
    for (const refetch of refetches) void refetch({ cancelRefetch: false }); // a running request is new enough
  });
  // Not `useIsFocused`: it would render this screen again at the very moment when another one opens.
  useEffect(() => {
    if (!active) return;
    let isFocused = navigation.isFocused();
    if (isFocused) run();
    const removeFocus = navigation.addListener('focus', () => {
      if (!isFocused) run();
      isFocused = true;
    });
    const removeBlur = navigation.addListener('blur', () => (isFocused = false));
    return () => {
      removeFocus();
      removeBlur();
    };
  }, [active, navigation]);
}
