import { navigationContainerRef } from '@/navigation/navigation';
import { focusedField } from '@/platform/keyboard';

import { PopupPortalRef } from './Popup';

const place = () => [PopupPortalRef.current?.uppermost(), focusedField()];

/**
 * For what opens after a request: returns a function that tells whether the parent is still at the same place. Opening
 * another screen or the menu counts as leaving it, also if she is back.
 */
export function rememberPlace() {
  const before = place();
  let hasLeft = false;
  const stop = navigationContainerRef.addListener('state', () => {
    hasLeft = true;
    stop();
  });
  return () => !hasLeft && place().every((part, index) => part === before[index]);
}
