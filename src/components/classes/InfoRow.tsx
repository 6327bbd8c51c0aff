import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** A label on the left and its value on the right, which may have several lines. */
export const InfoRow = ({ label, lines }: { label: string; lines: readonly string[] }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.lines}>
      {lines.map((line, index) => (
        <Text key={index} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  label: { fontSize: 13, lineHeight: 20, color: colors.gray8 },
  lines: { flex: 1 },
  line: { fontSize: 13, lineHeight: 20, textAlign: 'right', color: colors.black },
});
