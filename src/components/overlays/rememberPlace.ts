import { currentScreen } from '@/navigation/navigation';
import { openRoutes } from '@/navigation/openRoutes';
import { focusedField } from '@/platform/keyboard';

import { PopupPortalRef } from './Popup';

/** The menu lies over the tabs without being a screen: an open one is one more entry in the history of its navigator. */
const menu = () =>
  openRoutes()
    .find(({ name }) => name === 'MainTab')
    ?.way.at(-1)?.state.history?.length;

const place = () => [currentScreen(), menu(), PopupPortalRef.current?.uppermost(), focusedField()];

/** For what opens after a wait: gives a check whether the parent is still where she asked for it. */
export function rememberPlace() {
  const asked = place();
  return () => place().every((part, index) => part === asked[index]);
}
