import { StyleSheet } from 'react-native';

import AppTheme from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type SideButtonProps = {
  label: string;
  /** Changes only the look: a button that isn't active can still be pressed, unless it is `disabled`. */
  active: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** The action to the right of a text field. */
export function SideButton({ label, active, disabled, onPress }: SideButtonProps) {
  return (
    <Touchable
      disabled={disabled}
      onPress={onPress}
      style={[AppTheme.btn54, styles.button, active ? AppTheme.btnActive : AppTheme.btnDisable]}
    >
      <Text style={[AppTheme.h2, AppTheme.thin, active ? AppTheme.textMain : AppTheme.textGray8]}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 120, marginLeft: 8, paddingHorizontal: 5 },
});
