import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';

type ExpandableRowProps = { isOpen: boolean; onPress: () => void; head: ReactNode; children: ReactNode };

/** A row that opens and closes with a press on its head. */
export const ExpandableRow = ({ isOpen, onPress, head, children }: ExpandableRowProps) => (
  <View style={styles.row}>
    <Touchable aria-expanded={isOpen} dimmed={0.7} style={styles.head} onPress={onPress}>
      <View style={styles.words}>{head}</View>
      <View style={[styles.triangle, isOpen && styles.turned]} />
    </Touchable>
    {isOpen && children}
  </View>
);

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.grayE, backgroundColor: colors.white },
  head: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
  words: { flex: 1 },
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 7,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colors.black,
  },
  turned: { borderTopColor: colors.grayA, transform: [{ rotate: '180deg' }] },
});
