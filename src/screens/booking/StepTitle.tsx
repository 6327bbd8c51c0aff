import { StyleSheet, View } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type StepTitleProps = { title: string; step: number | undefined; total?: number };

/** The title of a step, with its number and how many there are. */
export const StepTitle = ({ title, step, total = 3 }: StepTitleProps) => (
  <View style={styles.row}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.step}>
      {step ?? ''}
      <Text style={{ color: colors.gray8 }}>{`/${total}`}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginBottom: 20 },
  title: { ...textSize.title, color: colors.black },
  step: textSize.large,
});
