import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Chevron } from '@/components/controls/Chevron';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { useOpenWhenLoaded } from './useOpenWhenLoaded';

type SelectBoxProps = {
  /** The chosen label; without it the placeholder is shown. */
  label?: string;
  placeHolder: string;
  disabled: boolean;
  /** Whether the options are loaded. */
  isReady: boolean;
  style?: StyleProp<ViewStyle>;
  /** Opens the options. */
  onPress: () => void;
};

/** The box that shows the choice and opens the options. */
export function SelectBox({ label, placeHolder, disabled, isReady, style, onPress }: SelectBoxProps) {
  const open = useOpenWhenLoaded(isReady, onPress);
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
