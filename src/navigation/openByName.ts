import { CommonActions } from '@react-navigation/native';
import { focusManager } from '@tanstack/react-query';

import { navigationContainerRef } from './navigation';
import { openRoutes } from './openRoutes';
import { tabs } from './table';

/** Opens a route whose name comes from a table or the server, so that no type can check its parameters. */
export function openByName(name: string, params?: object) {
  if (navigationContainerRef.isReady()) navigationContainerRef.dispatch(CommonActions.navigate(name, params));
}

/** The same for links and push messages. What they tell of may be newer than what a screen shows that is open already. */
export function openAndReload(name: string, params?: object) {
  // Not for tabs: the start of the application opens one, which has just loaded.
  const wasOpen = !Object.hasOwn(tabs, name) && openRoutes().some((route) => route.name === name);
  openByName(name, params);
  // Reloads what coming back from another application would. Later, so that the screens that this closes load nothing.
  if (wasOpen) setTimeout(() => focusManager.onFocus());
}
