import { StackActions, type NavigationState } from '@react-navigation/native';

import { hasEnded } from '@/store/signIn';

import { isForm, navigationContainerRef } from './navigation';

/** The stack over everything, and the one in its first screen. */
function openStacks() {
  const root = navigationContainerRef.getRootState()!;
  return { root, main: root.routes[0]?.state as NavigationState | undefined };
}

/** Opens a screen once more, above all that is open. What lies over the main stack would cover it, and closes. */
export function openAnother(name: string, params?: object) {
  const { root, main } = openStacks();
  if (root.routes.length > 1) navigationContainerRef.dispatch({ ...StackActions.popToTop(), target: root.key });
  navigationContainerRef.dispatch({ ...StackActions.push(name, params), target: main!.key });
}

/** Whether a screen can't be opened without ending a payment or closing a form. */
function losesSomething(name: string) {
  if (hasEnded()) return true; // the member may come back to what is open
  const { root, main } = openStacks();
  const [, ...covers] = root.routes;
  if (covers.some((route) => route.name === 'ShopPayment')) return true;
  if (root.routeNames.includes(name)) return false;
  if (covers.some(isForm)) return true;
  const isTab = !main?.routeNames.includes(name);
  return isTab && Boolean(main?.routes.some(isForm));
}

let stopWaiting = () => {};

/** Opens what came from outside once that takes nothing away from the parent; only the newest waits. */
export function whenNothingIsLost(name: string, open: () => void) {
  stopWaiting();
  if (!navigationContainerRef.isReady() || !losesSomething(name)) return open();
  stopWaiting = navigationContainerRef.addListener('state', () => {
    if (losesSomething(name)) return;
    stopWaiting();
    open();
  });
}
