import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type Insets,
  type PressableProps,
  type Role,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { markChoiceUnsaved } from '@/navigation/unsavedInput';
import { HitArea } from '@/platform/HitArea';
import { controlAccessibility } from '@/platform/accessibility';

import { useIgnoreDoubleTap } from './useIgnoreDoubleTap';

type TouchableProps = Omit<PressableProps, 'style' | 'children' | 'hitSlop' | 'onPress'> & {
  ref?: Ref<View>;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Enlarges the touch area of a control smaller than a thumb. Its style must not have `overflow: 'hidden'`. */
  hitSlop?: number | Insets;
  /** The opacity while it is pressed. */
  dimmed?: number;
};

const choiceRoles: Role[] = ['radio', 'checkbox', 'option', 'menuitem'];

/** Anything that can be pressed: a button unless `role` says otherwise, dimmed while it is pressed. */
export function Touchable({
  role = 'button',
  style,
  children,
  hitSlop,
  disabled,
  dimmed = 0.5,
  onPress,
  'aria-selected': selected,
  ...props
}: TouchableProps) {
  const isChoice = choiceRoles.includes(role) || (role === 'button' && selected !== undefined);
  const press = useIgnoreDoubleTap(
    onPress &&
      (() => {
        if (isChoice) markChoiceUnsaved();
        return onPress();
      }),
  );
  const slop = typeof hitSlop === 'number' ? { top: hitSlop, left: hitSlop, bottom: hitSlop, right: hitSlop } : hitSlop;
  return (
    <Pressable
      role={role}
      {...controlAccessibility({ role, 'aria-selected': selected })}
      aria-disabled={disabled ?? false}
      disabled={disabled}
      hitSlop={slop}
      onPress={press}
      {...props}
      style={({ pressed }) => [style, pressed && { opacity: dimmed }]}
    >
      {slop && <HitArea slop={slop} />}
      {children}
    </Pressable>
  );
}
