import type { Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type PillButtonProps = {
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  ref?: Ref<View>;
};

/** The button that starts an example on the samples' screens. */
export function PillButton({ label, onPress, style, labelStyle, ref }: PillButtonProps) {
  return (
    <Touchable ref={ref} onPress={onPress} style={[styles.pill, style]}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center', padding: 10, borderWidth: 1, borderRadius: 100 },
  label: { fontSize: 15, fontWeight: 'bold' },
});

/** The usual screen of a sample, with centred content. */
export const sampleStyles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, backgroundColor: '#fff' },
});
