import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/images';
import { Text } from '@/components/Text';
import AppTheme, { colors } from '@/components/theme';
import { Touchable } from '@/components/Touchable';

/** A section that its title opens and closes; open at first. */
export function Fold({ title, children }: { title: string; children: ReactNode }) {
  const [open, setOpen] = useState(true);
  return (
    <View style={styles.section}>
      <Touchable aria-expanded={open} style={styles.title} onPress={() => setOpen(!open)}>
        <Text style={AppTheme.h2}>{title}</Text>
        <Image source={Images.ic_arrow_b_5} style={[Images.size.ic_arrow_b_5, open && styles.turned]} />
      </Touchable>
      {open && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderTopWidth: 1, borderTopColor: colors.grayE },
  title: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turned: { transform: [{ rotate: '180deg' }] },
  body: { paddingBottom: 24 },
});
