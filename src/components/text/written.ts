import { useEffect, useId } from 'react';

import { currentScreen } from '@/navigation/navigation';
import { openRoutes } from '@/navigation/openRoutes';
import { entryOf } from '@/navigation/table';

/** The screens of the fields that hold what a parent has typed. */
const typed = new Map<string, string | undefined>();
/** The screens on which she has chosen something, or over which: it may be meant for the form below. */
const chosen = new Set<string | undefined>();

export const noteChoice = () => openRoutes().forEach(({ key }) => chosen.add(key));

/** For every field: notes what is typed there, until the field is emptied or gone. */
export function useNoteTyped(isEmpty: boolean) {
  const field = useId();
  useEffect(() => {
    if (isEmpty) typed.delete(field);
  }, [field, isEmpty]);
  useEffect(() => () => void typed.delete(field), [field]);
  return (text: string) => void (text ? typed.set(field, currentScreen()) : typed.delete(field));
}

const isTouched = (key: string) => [...typed.values()].includes(key) || chosen.has(key);

/** Whether a form lies open below, in which a parent has begun to fill in something. */
export const isFormBelow = () =>
  openRoutes().some(({ name, key = '' }) => entryOf(name)?.form && key !== currentScreen() && isTouched(key));

/**
 * Whether a parent is writing something that would be lost with its screen: words anywhere, choices in a form or in one of
 * the `sheets` that stay with their screens. What she types to sign in doesn't count.
 */
export const isWriting = (sheets: string[]) =>
  openRoutes().some(
    ({ name, key = '', way }) =>
      !way.some(({ state, index }) => state.routes[index]!.name === 'Login') &&
      ([...typed.values()].includes(key) || (chosen.has(key) && (entryOf(name)?.form || sheets.includes(key)))),
  );
