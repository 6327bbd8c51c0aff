import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useId } from 'react';

import { currentScreen, navigationContainerRef } from './navigation';
import { openRoutes } from './openRoutes';
import { entryOf } from './table';

/** The fields that hold what a parent has typed, each with the key of its screen. */
const typed = new Map<string, string | undefined>();
/** The keys of the screens on which she has chosen something, or over which: it may be meant for the form below. */
const chosen = new Set<string | undefined>();

/** The screens with an open sheet: what is chosen there is lost with them. */
let screensOfSheets = () => [] as string[];
export const watchSheets = (read: typeof screensOfSheets) => void (screensOfSheets = read);

export const noteChoice = (screens = openRoutes().map(({ key }) => key)) => screens.forEach((key) => chosen.add(key));

/** For every field: notes what is typed there, until the field is emptied or gone. */
export function useNoteTyped(isEmpty: boolean) {
  const field = useId();
  useEffect(() => {
    if (isEmpty) typed.delete(field);
  }, [field, isEmpty]);
  useEffect(() => () => void typed.delete(field), [field]);
  return (text: string) => void (text ? typed.set(field, currentScreen()) : typed.delete(field));
}

/** For a screen that stays open after its input has been sent; without a key for all of them. */
export function forgetInput(screen?: string) {
  if (!screen) chosen.clear();
  chosen.delete(screen);
  for (const [field, key] of typed) if (!screen || key === screen) typed.delete(field);
}

type Route = { key?: string; name: string; state?: NavigationState | PartialState<NavigationState> };

/** Whether a screen, or one within it, holds something that a parent has typed or chosen and would lose with it. */
export const holdsInput = ({ key = '', name, state }: Route): boolean =>
  [...typed.values()].includes(key) ||
  (chosen.has(key) && (entryOf(name)?.form !== undefined || screensOfSheets().includes(key))) ||
  Boolean(state?.routes.some(holdsInput));

/** Whether a parent would lose something if all closed. What she types to sign in doesn't count. */
export function isWriting() {
  const { routes } = navigationContainerRef.getRootState()!;
  const [first, ...covers] = routes;
  return [...(first!.state?.routes ?? []), ...covers].some((route) => route.name !== 'Login' && holdsInput(route));
}
