import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';

type RoundCrossProps = { size?: number; color?: string };

/** A white cross on a disc, which marks what a press removes. */
export const RoundCross = ({ size = 20, color = colors.gray8 }: RoundCrossProps) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]}>
    <Image source={Images.ic_x_white_big} style={{ width: size * 0.4, height: size * 0.4, resizeMode: 'contain' }} />
  </View>
);

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
