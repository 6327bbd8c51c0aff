import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';

type PlayProps = { style?: StyleProp<ViewStyle>; size?: number };

/** The round play badge on a picture that has a video. */
export const Play = ({ style, size = 24 }: PlayProps) => (
  <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }, style]}>
    <Image source={Images.ic_play} style={styles.triangle} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.main,
  },
  triangle: { left: 2, width: 9, height: 10 },
});
