import { CommonActions } from '@react-navigation/native';

import { navigationContainerRef } from './navigation';

/** Opens a route that a table or the server names: which parameters belong to it, no type can tell there. */
export function openByName(name: string, params?: object) {
  if (navigationContainerRef.isReady()) navigationContainerRef.dispatch(CommonActions.navigate(name, params));
}
