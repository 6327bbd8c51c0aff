import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useStateOf } from '@/base/useStateOf';
import { Images } from '@/components/look/images';
import AppTheme from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type CheckProps = {
  checked?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  rightItem?: ReactNode;
  /** Takes no touches and looks unticked and grey. */
  disabled?: boolean;
  /** Leaves touches to the row around it, but looks enabled. */
  disabledWithoutStyle?: boolean;
  /** Called before the box flips. */
  onChecked?: (checked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  /** The name for screen readers where there is no label. */
  'aria-label'?: string;
};

/** A round check box that reacts at once and follows its owner when the owner's value changes. */
export default function Check({
  checked = false,
  label,
  labelStyle,
  rightItem,
  disabled = false,
  disabledWithoutStyle = false,
  onChecked,
  style,
  'aria-label': name,
}: CheckProps) {
  const [current, setCurrent] = useStateOf(checked, () => checked);
  const ticked = current && !disabled;
  return (
    <Touchable
      role="checkbox"
      aria-checked={ticked}
      aria-label={name}
      disabled={disabled || disabledWithoutStyle}
      hitSlop={10}
      onPress={() => {
        onChecked?.(!current);
        setCurrent(!current);
      }}
      style={[AppTheme.checkBoxArea, disabledWithoutStyle && styles.untouched, style]}
    >
      <View
        style={[
          AppTheme.checkBoxRound,
          ticked ? AppTheme.bgMain : AppTheme.checkInactive,
          disabled && AppTheme.bgGrayE,
        ]}
      >
        <Image
          source={ticked ? Images.ic_check_10 : Images.check_off}
          style={ticked ? Images.size.ic_check_10 : Images.size.check_off}
        />
      </View>
      {!!label && <Text style={[AppTheme.h3, styles.label, !ticked && AppTheme.textGrayA, labelStyle]}>{label}</Text>}
      {rightItem}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  untouched: { pointerEvents: 'none' },
  label: { flexShrink: 1 },
});
