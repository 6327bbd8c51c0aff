import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';

type ProfilePhotoPlaceHolderProps = { size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** The drawn head and shoulders that stand in for a missing photo. */
export default function ProfilePhotoPlaceHolder({
  size = 90,
  color = colors.white,
  style,
}: ProfilePhotoPlaceHolderProps) {
  const unit = size / 90;
  const circle = (diameter: number, top: number) => (
    <View
      style={[
        styles.part,
        {
          top: top * unit,
          width: diameter * unit,
          height: diameter * unit,
          borderRadius: (diameter * unit) / 2,
          backgroundColor: color,
        },
      ]}
    />
  );
  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }, style]}>
      {circle(43, 13)}
      {circle(80, 47)}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderWidth: 1, borderColor: colors.grayD, backgroundColor: `${colors.main}22` },
  part: { position: 'absolute', alignSelf: 'center' },
});
