import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/text/Text';

type Sides = { renderBeforeChildren?: () => ReactNode; renderAfterChildren?: () => ReactNode };
type ToolButtonProps = Sides & {
  children?: ReactNode;
  /** Shades the row: every second one is. */ even?: boolean;
  onPress?: () => void;
};

/** A row of the drawer that can be pressed. */
export function ToolButton({ children, even, onPress, renderBeforeChildren, renderAfterChildren }: ToolButtonProps) {
  return (
    <TouchableOpacity role="button" onPress={onPress} style={[styles.row, even && styles.even]}>
      {renderBeforeChildren?.()}
      {!!children && <Text style={styles.caption}>{children}</Text>}
      {renderAfterChildren?.()}
    </TouchableOpacity>
  );
}

/** A heading above a group of rows. */
export function ToolSection({ title, renderBeforeChildren, renderAfterChildren }: Sides & { title?: string }) {
  return (
    <View style={[styles.row, styles.even, styles.section]}>
      {renderBeforeChildren?.()}
      {!!title && <Text style={styles.title}>{title}</Text>}
      {renderAfterChildren?.()}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 16, backgroundColor: '#ffffff' },
  even: { backgroundColor: '#fafafa' },
  section: { borderLeftWidth: 5, borderColor: '#eee', paddingLeft: 11 },
  caption: { flex: 1, fontSize: 10, color: '#666' },
  title: {
    fontSize: 12,
    fontWeight: 'bold',
    color: '#666',
    textDecorationLine: 'underline',
    textDecorationColor: 'white',
  },
});
