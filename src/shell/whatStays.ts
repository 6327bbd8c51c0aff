import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';

import Popup, { PopupPortalRef } from '@/components/overlays/Popup';
import { currentScreen, navigationContainerRef } from '@/navigation/navigation';
import { openRoutes, type OpenRoute } from '@/navigation/openRoutes';
import { entryOf } from '@/navigation/table';

/** Whether somebody is paying, or signing in already: then nothing changes in front of her, and nothing is asked. */
export const isUndisturbed = () =>
  navigationContainerRef.isReady() &&
  entryOf(navigationContainerRef.getCurrentRoute()?.name ?? '')?.stays === 'undisturbed';

/**
 * The sign-in has ended: leads to the uppermost open screen that stays, else Home, and closes all popups but those that
 * stay with a screen.
 */
export function showWhatStays() {
  if (!navigationContainerRef.isReady() || isUndisturbed()) return;
  const { dispatch, navigate } = navigationContainerRef;

  Popup.hideAll({ staying: false });
  const withPopup = PopupPortalRef.current?.screens() ?? [];
  const kept = openRoutes()
    .filter(({ way }) => way.every(({ state, index }) => state.type === 'stack' || index === state.index))
    .findLast(({ name, key }) => entryOf(name)?.stays || withPopup.includes(key!));
  if (!kept) navigate('Home');
  // By its place: two articles can be open, and `navigate` would have to be told which of them.
  else if (kept.key !== currentScreen())
    for (const { state, index } of kept.way) {
      const above = state.routes.length - 1 - index;
      if (above > 0) dispatch({ ...StackActions.pop(above), target: state.key });
    }
}

/**
 * Somebody else has signed in: closes the screens and popups that stayed open for the former member, and whatever was
 * opened from them. The sign-in itself leaves in its own time.
 */
export function closeWhatStays() {
  Popup.hideAll({ staying: true });
  const open = openRoutes();
  const isSignIn = ({ way }: OpenRoute) => way.some(({ state, index }) => state.routes[index]?.name === 'Login');
  const first = open.findIndex((route) => {
    const { stays, members } = entryOf(route.name) ?? {};
    return (stays || members) && route.way.at(-1)?.state.type === 'stack' && !isSignIn(route);
  });
  if (first < 0) return;
  const closing = new Set(open.slice(first).flatMap((route) => (isSignIn(route) ? [] : route.key)));
  for (const state of new Set(open.map(({ way }) => way.at(-1)!.state as NavigationState))) {
    const routes = state.routes.filter(({ key }) => !closing.has(key));
    if (!routes.length || routes.length === state.routes.length) continue;
    const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    navigationContainerRef.dispatch({ ...reset, target: state.key });
  }
}
