import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isMeantForAnother } from './doubleTap';

/** Lets a control act on the taps that are meant for it. `Touchable` does so by itself. */
export function useOwnTap(act: (() => unknown) | undefined) {
  const id = useId();
  return act && ((event: GestureResponderEvent) => void (isMeantForAnother(id, event) || act()));
}
