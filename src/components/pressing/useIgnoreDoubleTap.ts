import { useId } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { isMeantForOtherControl } from './doubleTap';

/** A press handler that ignores the rest of a double tap on another control. `Touchable` has it built in. */
export function useIgnoreDoubleTap(act: (() => unknown) | undefined) {
  const id = useId();
  return act && ((event: GestureResponderEvent) => void (isMeantForOtherControl(id, event) || act()));
}
