import type { RefetchOptions, UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useNavigation } from '@/navigation/navigation';

type Settling = Pick<UseQueryResult, 'dataUpdatedAt' | 'errorUpdatedAt'>;

/**
 * Tells each time a query has answered or failed. It follows the times, not the data: an answer equal to the last one
 * changes nothing else.
 */
export function useQuerySettled({ dataUpdatedAt, errorUpdatedAt }: Settling, onSettled: (succeeded: boolean) => void) {
  const tell = useEffectEvent(onSettled);
  useEffect(() => {
    if (dataUpdatedAt || errorUpdatedAt) tell(dataUpdatedAt > errorUpdatedAt);
  }, [dataUpdatedAt, errorUpdatedAt]);
}

/** Loads anew each time the screen comes into view, the first time included, and when `active` is set in view. */
export function useRefetchOnFocus(loads: ((how: RefetchOptions) => unknown)[], active = true) {
  const navigation = useNavigation();
  const run = useEffectEvent(() => {
    for (const load of loads) void load({ cancelRefetch: false }); // what loads already is new enough
  });
  // It listens, since a screen that knew of its focus would be drawn anew at the very moment when another one opens.
  useEffect(() => {
    if (!active) return;
    let shown = navigation.isFocused();
    if (shown) run();
    const focused = navigation.addListener('focus', () => {
      if (!shown) run();
      shown = true;
    });
    const blurred = navigation.addListener('blur', () => (shown = false));
    return () => {
      focused();
      blurred();
    };
  }, [active, navigation]);
}
