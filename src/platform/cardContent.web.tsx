import { StyleSheet, View, type ViewProps } from 'react-native';

type CardContentProps = ViewProps & { enabled: boolean; layout: unknown };

/**
 * What a card of a stack holds. The library's own form measures the page and draws itself twice each time one opens, for
 * the sake of pages that scroll as a whole; ours scroll inside.
 */
export const CardContent = ({ enabled: _, layout: _layout, style, ...props }: CardContentProps) => (
  <View {...props} pointerEvents="box-none" style={[styles.card, style]} />
);

const styles = StyleSheet.create({ card: { flex: 1, overflow: 'hidden' } });
