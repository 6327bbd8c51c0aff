import { CommonActions } from '@react-navigation/native';

import { navigationContainerRef } from './navigation';

/** Opens a route whose name comes from a table or the server, so that no type can check its parameters. */
export function openByName(name: string, params?: object) {
  if (navigationContainerRef.isReady()) navigationContainerRef.dispatch(CommonActions.navigate(name, params));
}
