import { currentScreen } from '@/navigation/navigation';
import { openRoutes } from '@/navigation/openRoutes';
import { focusedField } from '@/platform/keyboard';

import { PopupPortalRef } from './Popup';

/** The drawer menu isn't a screen, but while it is open, the history of its navigator has one more entry. */
const menuHistory = () =>
  openRoutes()
    .find(({ name }) => name === 'MainTab')
    ?.way.at(-1)?.state.history?.length;

const place = () => [currentScreen(), menuHistory(), PopupPortalRef.current?.uppermost(), focusedField()];

/** For what opens after a request: returns a function that tells whether the parent is still at the same place. */
export function rememberPlace() {
  const before = place();
  return () => place().every((part, index) => part === before[index]);
}
