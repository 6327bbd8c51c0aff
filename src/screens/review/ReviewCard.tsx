import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import Button, { ButtonType } from '@/components/controls/Button';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** A bordered row of the member's review lists. */
export const ReviewCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/** Small labels above a name. */
export const Chips = ({ names }: { names: readonly string[] }) =>
  names.length > 0 && (
    <View style={styles.chips}>
      {names.map((name, index) => (
        <Text key={index} style={styles.chip}>
          {name}
        </Text>
      ))}
    </View>
  );

export const CardButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button
    type={ButtonType.outline}
    label={label}
    containerStyle={styles.button}
    style={styles.label}
    onPress={onPress}
  />
);

export const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  card: {
    rowGap: 14,
    marginHorizontal: 20,
    marginBottom: 20,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  chip: {
    paddingHorizontal: 7,
    ...textSize.small,
    fontSize: 10,
    color: colors.main,
    backgroundColor: 'rgba(76, 117, 255, 0.15)',
  },
  button: { flex: 1, borderColor: colors.grayD },
  label: { height: 44 },
  line: { height: 1, backgroundColor: colors.grayE },
});
