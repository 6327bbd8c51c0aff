import { CommonActions, StackActions, type NavigationState } from '@react-navigation/native';

import { signInSheet } from '@/components/members/signInSheet';
import Popup, { hasLastWord, PopupPortalRef } from '@/components/overlays/Popup';
import { currentScreen, navigationContainerRef } from '@/navigation/navigation';
import { openRoutes } from '@/navigation/openRoutes';
import type { RouteParams, TabRoutes } from '@/navigation/routes';
import { entryOf, staysOpen } from '@/navigation/table';
import { store } from '@/store/store';

type Route = { key?: string; name: string; params?: object };

const isUndisturbed = ({ name }: { name: string }) => entryOf(name)?.stays === 'undisturbed';
/** Whether somebody is paying, or signing in already: then nothing changes in front of her, and nothing is asked. */
const isBusy = () => isUndisturbed(navigationContainerRef.getCurrentRoute()!);

const stays = ({ name }: Route) => staysOpen(entryOf(name) ?? {});

export const askToSignIn = () => {
  if (navigationContainerRef.isReady() && !isBusy()) Popup.showLastWord(signInSheet);
};

/**
 * The sign-in has ended: leads to the uppermost open screen that stays, else Home, and closes all popups but those that
 * stay with a screen. Whoever then goes on as a guest finds nothing of the member's.
 */
export function showWhatStays(asks: boolean) {
  if (!navigationContainerRef.isReady()) return;
  if (!isBusy()) {
    leadToWhatStays();
    if (asks) Popup.showLastWord(signInSheet);
  }
  whenGuestGoesOn(() => rebuild(tabInFront(), (route) => (stays(route) ? route : undefined)));
}

function leadToWhatStays() {
  Popup.hideAll({ staying: false });
  const withPopup = PopupPortalRef.current?.screens() ?? [];
  const { dispatch, navigate } = navigationContainerRef;
  const kept = openRoutes()
    .filter(
      ({ way, isScreen }) =>
        isScreen && way.every(({ state, index }) => state.type === 'stack' || index === state.index),
    )
    .findLast((route) => stays(route) || withPopup.includes(route.key!));
  if (!kept) navigate('Home');
  // By its place: two articles can be open, and `navigate` would have to be told which of them.
  else if (kept.key !== currentScreen())
    for (const { state, index } of kept.way) {
      const above = state.routes.length - 1 - index;
      if (above > 0 && state.type === 'stack') dispatch({ ...StackActions.pop(above), target: state.key });
    }
}

let stopWaiting = () => {};
/** Waits until the sign-in, or a payment under way, has been left without a member. */
function whenGuestGoesOn(change: () => void) {
  stopWaiting();
  const look = () => {
    const isMember = store.getState().user.isLogin;
    if (!isMember && (hasLastWord() || openRoutes().some(isUndisturbed))) return;
    stopWaiting();
    if (!isMember) change();
  };
  stopWaiting = navigationContainerRef.addListener('state', look);
  look();
}

/** As its address would open it: with nothing that was typed, chosen or handed on. */
function anew({ name, params = {} }: Route): Route | undefined {
  const { path, members, form } = entryOf(name) ?? {};
  if (path === undefined || members === true || form) return undefined;
  const named = [...path.matchAll(/:(\w+)(?![\w?])/g)].map(([, key]) => [
    key,
    (params as Record<string, unknown>)[key!],
  ]);
  return named.some(([, value]) => value === undefined) ? undefined : { name, params: Object.fromEntries(named) };
}

/**
 * Leaves nothing open that was loaded or typed for the last member: a sign-out leads home, somebody else who has signed
 * in goes on where she is.
 */
export function beginAnew(forWhom: 'guest' | 'member') {
  stopWaiting();
  if (!navigationContainerRef.isReady()) return;
  if (forWhom === 'guest') {
    Popup.hideAll();
    return rebuild('Home', () => undefined);
  }
  Popup.hideAll({ staying: true });
  // The sign-in itself leaves in its own time.
  rebuild(tabInFront(), (route) => (route.name === 'Login' ? route : anew(route)));
}

/** Mounts the tabs anew, and changes or closes what lies above them. */
function rebuild(screen: keyof TabRoutes, change: (route: Route) => Route | undefined) {
  const root = navigationContainerRef.getRootState()!;
  const main = root.routes[0]?.state as NavigationState | undefined;
  const put = (state: NavigationState, first: Route) => {
    const routes = [first, ...state.routes.slice(1).flatMap((route) => change(route) ?? [])];
    const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 } as NavigationState);
    navigationContainerRef.dispatch({ ...reset, target: state.key });
  };
  if (root.routes.length > 1) put(root, root.routes[0]!);
  const params: RouteParams['MainDrawer'] = { isNew: true, screen: 'MainTab', params: { screen } };
  if (main) put(main, { name: 'MainDrawer', params });
}

/** A member's own tab makes way for the first one. */
function tabInFront() {
  const tab = openRoutes().find(({ way }) => {
    const inner = way.at(-1)!;
    return inner.state.type === 'tab' && inner.index === inner.state.index;
  });
  return tab && stays(tab) ? (tab.name as keyof TabRoutes) : 'Home';
}
