import { useState, type ReactNode, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/images';
import { Text } from '@/components/Text';
import AppTheme from '@/components/theme';
import { Touchable } from '@/components/Touchable';

type BlockProps = { ref?: Ref<View>; title: string; children: ReactNode };

/** A white part of an order sheet under its title. */
export const Block = ({ ref, title, children }: BlockProps) => (
  <View ref={ref} collapsable={false} style={[styles.block, styles.body]}>
    <Text role="heading" style={AppTheme.h1}>
      {title}
    </Text>
    {children}
  </View>
);

type FoldingBlockProps = BlockProps & { /** At the right of the title. */ summary?: ReactNode };

/** The same, open at first; a press on its title folds it. */
export function FoldingBlock({ ref, title, summary, children }: FoldingBlockProps) {
  const [open, setOpen] = useState(true);
  return (
    <View ref={ref} collapsable={false} style={styles.block}>
      <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={styles.header}>
        <Text style={[AppTheme.h1, AppTheme.flex1]}>{title}</Text>
        {summary}
        <Image source={Images.ic_arrow_b_5} style={[Images.size.ic_arrow_b_5, open && styles.up]} />
      </Touchable>
      {open && <View style={[styles.body, styles.unfolded]}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: '#fff' },
  body: { padding: 20, gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60, paddingHorizontal: 20 },
  up: { transform: [{ rotate: '180deg' }] },
  unfolded: { paddingTop: 4 },
});
