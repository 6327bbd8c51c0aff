import type { PressableProps, View, ViewProps } from 'react-native';

/** Of a page beside the shown one: nothing on it can be reached, by a screen reader or by keys. */
export const readableWhile = (isShown: boolean): ViewProps => ({
  'aria-hidden': !isShown,
  importantForAccessibility: isShown ? 'auto' : 'no-hide-descendants',
});

/** Whether keys have led to something within it. */
export const hasKeys = (_view: View | null) => false;

/** What a control needs beyond its role so that keys and screen readers can use it. */
export const controlAccessibility = (props: Pick<PressableProps, 'role' | 'aria-selected'>): PressableProps => ({
  'aria-selected': props['aria-selected'],
});

/** Of a list whose rows are options. */
export const optionList: ViewProps = { role: 'list' };
