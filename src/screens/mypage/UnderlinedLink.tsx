import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/components/theme';
import { Touchable } from '@/components/Touchable';

export const UnderlinedLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable hitSlop={12} onPress={onPress}>
    <Text style={styles.text}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  text: { fontSize: 12, lineHeight: 18, color: colors.gray8, textDecorationLine: 'underline' },
});
