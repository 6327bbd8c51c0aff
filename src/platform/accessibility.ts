import { AccessibilityInfo, type PressableProps, type ViewProps } from 'react-native';

/** Of a page beside the shown one: nothing on it can be reached, by a screen reader or by keys. */
export const readableWhile = (isShown: boolean): ViewProps => ({
  'aria-hidden': !isShown,
  importantForAccessibility: isShown ? 'auto' : 'no-hide-descendants',
});

/** Whether somebody goes through the controls one by one: what usually vanishes by itself has to stay then. */
export const usesNoFinger = () => AccessibilityInfo.isScreenReaderEnabled();

/** Of a slider: keys and screen readers move it step by step, back by a negative one. */
export const movableBy = (move: (steps: number) => void): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable', // TalkBack tells the new place only for this one, not for `role`
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1),
});

/** What a control needs beyond its role so that keys and screen readers can use it. */
export const controlAccessibility = (props: Pick<PressableProps, 'role' | 'aria-selected'>): PressableProps => ({
  'aria-selected': props['aria-selected'],
});

/** Of a list whose rows are options. */
export const optionList: ViewProps = { role: 'list' };
