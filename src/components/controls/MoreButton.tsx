import { StyleSheet, View, type Insets, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';

import { ControlName } from './controlNames';

type MoreButtonProps = {
  onPress: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
  hitSlop?: number | Insets;
};

/** Three small dots that open a menu. */
export const MoreButton = ({ onPress, color = colors.gray8, style, hitSlop = 20 }: MoreButtonProps) => (
  <Touchable aria-label={ControlName.more} hitSlop={hitSlop} style={[styles.button, style]} onPress={onPress}>
    {[0, 1, 2].map((dot) => (
      <View key={dot} style={[styles.dot, { backgroundColor: color }]} />
    ))}
  </Touchable>
);

const styles = StyleSheet.create({
  button: { minWidth: 3, height: 18, alignItems: 'center', justifyContent: 'center', gap: 3 },
  dot: { width: 3, height: 3, borderRadius: 1.5 },
});
