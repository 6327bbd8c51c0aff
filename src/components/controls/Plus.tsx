import { View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';

type PlusProps = { size?: number; thickness?: number; color?: string; style?: StyleProp<ViewStyle> };

/** A plus sign after a button's label. */
export default function Plus({ size = 10, thickness = 2, color = colors.black, style }: PlusProps) {
  const start = (size - thickness) / 2;
  return (
    <View style={[{ width: size, height: size, marginLeft: 8 }, style]}>
      <View style={{ position: 'absolute', top: start, width: size, height: thickness, backgroundColor: color }} />
      <View style={{ position: 'absolute', left: start, width: thickness, height: size, backgroundColor: color }} />
    </View>
  );
}
