import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Chevron } from '@/components/controls/Chevron';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { useOnceReady } from './useOnceReady';

type SelectBoxProps = {
  /** The chosen label; without it the placeholder is shown. */
  label?: string;
  placeHolder: string;
  disabled: boolean;
  /** The choices have come. */
  isReady: boolean;
  style?: StyleProp<ViewStyle>;
  /** Opens the choices. */
  onPress: () => void;
};

/** The closed form of a select box. */
export function SelectBox({ label, placeHolder, disabled, isReady, style, onPress }: SelectBoxProps) {
  const open = useOnceReady(isReady, onPress);
  return (
    <Touchable
      disabled={disabled}
      onPress={open}
      style={[AppTheme.dropDownBox, AppTheme.h54Box, disabled && styles.disabled, style]}
    >
      <Text
        numberOfLines={1}
        style={[AppTheme.h2, AppTheme.thin, styles.label, (label === undefined || disabled) && AppTheme.textGrayA]}
      >
        {label ?? placeHolder}
      </Text>
      <Chevron faint={disabled} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  label: { flex: 1, marginRight: 8 },
  disabled: { backgroundColor: colors.grayF },
});
