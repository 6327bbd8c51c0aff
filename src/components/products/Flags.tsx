import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import AppTheme from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type FlagsProps = {
  isNew: boolean;
  /** The word on the flag; the product's own page writes it in capitals. */
  best: 'BEST' | 'Best' | false;
  style?: StyleProp<ViewStyle>;
};

/** The flags of a product that is new or sells best. */
export function Flags({ isNew, best, style }: FlagsProps) {
  if (!isNew && !best) return null;
  return (
    <View style={[styles.row, style]}>
      {isNew && <Text style={[styles.flag, AppTheme.flagText, AppTheme.flagNew]}>NEW</Text>}
      {best && <Text style={[styles.flag, AppTheme.flagText, AppTheme.flagBest]}>{best}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  flag: { height: 19, lineHeight: 19, paddingHorizontal: 7 },
});
