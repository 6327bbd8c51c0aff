import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import AppTheme from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type RadioProps = {
  checked?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  rightItem?: ReactNode;
  disabled?: boolean;
  onChecked?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The name for screen readers where there is no label. */
  'aria-label'?: string;
};

/** Only the round mark, for rows that are pressed as a whole. */
export const RadioMark = ({ checked, disabled = false }: { checked: boolean; disabled?: boolean }) => (
  <View style={[AppTheme.radio, checked && AppTheme.radioActive, disabled && AppTheme.bgGrayE]}>
    {checked && <View style={[AppTheme.radioMark, AppTheme.bgMain]} />}
  </View>
);

/** One of several choices; its owner sets `checked`. */
export default function Radio({
  checked = false,
  label,
  labelStyle,
  rightItem,
  disabled = false,
  onChecked,
  style,
  'aria-label': name,
}: RadioProps) {
  const active = checked && !disabled;
  return (
    <Touchable
      role="radio"
      aria-checked={checked}
      aria-label={name}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onChecked?.()}
      style={[AppTheme.radioArea, style]}
    >
      <RadioMark checked={active} disabled={disabled} />
      {!!label && <Text style={[AppTheme.h3, styles.label, !active && AppTheme.textGrayA, labelStyle]}>{label}</Text>}
      {rightItem}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
});
