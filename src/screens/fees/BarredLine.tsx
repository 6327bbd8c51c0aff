import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type BarredLineProps = { parts: (string | undefined)[]; style?: StyleProp<ViewStyle> };

/** Short texts with bars between them. Each text has a bar before it, which is cut off at the beginning of a line. */
export const BarredLine = ({ parts, style }: BarredLineProps) => (
  <View style={[styles.frame, style]}>
    <View style={styles.parts}>
      {parts.filter(Boolean).map((part, index) => (
        <View key={index} style={styles.part}>
          <View style={AppTheme.line} />
          <Text style={styles.text}>{part}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  parts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginLeft: -(AppTheme.line.width + 2 * AppTheme.line.marginHorizontal),
  },
  part: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, ...textSize.body, color: colors.gray8 },
});
