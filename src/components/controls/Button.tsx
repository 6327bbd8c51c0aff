import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import AppTheme from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

export const ButtonType = {
  outline: 'outline',
  activatedBlue: 'activatedBlue',
  activatedBlack: 'activatedBlack',
  activatedGray: 'activatedGray',
  disable: 'disable',
} as const;
type Kind = keyof typeof ButtonType;

const looks: Record<Kind, { fill: ViewStyle; label: TextStyle }> = {
  outline: { fill: AppTheme.btnBorder, label: AppTheme.textBlack },
  activatedBlue: { fill: AppTheme.bgMain, label: AppTheme.textWhite },
  activatedBlack: { fill: AppTheme.bgBlack, label: AppTheme.textWhite },
  activatedGray: { fill: AppTheme.bgGrayE, label: AppTheme.textBlack },
  disable: { fill: AppTheme.btnDisable, label: AppTheme.textGray8 },
};

export type ButtonProps = {
  type?: Kind;
  label?: string;
  onPress?: () => void;
  /** Style of the row with the label. */
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** Style of the whole touch area. */
  containerStyle?: StyleProp<ViewStyle>;
  /** For a button at the window's bottom: it also fills the safe area below. */
  isBottom?: boolean;
  disabled?: boolean;
  prevComponent?: ReactNode;
  nextComponent?: ReactNode;
};

/** The full-width action button. Wrap `onPress` in `useGuardedPress` where it starts server work or opens a screen. */
export default function Button({
  type = ButtonType.activatedBlack,
  label,
  onPress,
  style,
  labelStyle,
  containerStyle,
  isBottom = false,
  disabled = false,
  prevComponent,
  nextComponent,
}: ButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const look = looks[type];
  return (
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[look.fill, isBottom && { paddingBottom: bottom }, disabled && AppTheme.btnDisable, containerStyle]}
    >
      <View style={[AppTheme.btnFull, styles.row, style]}>
        {prevComponent}
        <Text style={[AppTheme.btnFullText, styles.label, look.label, labelStyle, disabled && AppTheme.textGray8]}>
          {typeof label === 'string' ? label : 'Button Label'}
        </Text>
        {nextComponent}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 10 },
  label: { flexShrink: 1, textAlign: 'center' },
});
