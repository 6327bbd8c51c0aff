import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors, textSize } from '@/components/theme';
import { Touchable } from '@/components/Touchable';

export const UnderlinedLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable hitSlop={12} onPress={onPress}>
    <Text style={styles.text}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  text: { ...textSize.small, color: colors.gray8, textDecorationLine: 'underline' },
});
