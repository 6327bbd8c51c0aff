import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** Marks a member's representative address. */
export const RepresentativeBadge = () => (
  <View style={styles.badge}>
    <Image source={Images.ic_star_20} style={styles.star} />
    <Text style={styles.text}>대표</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 22,
    paddingHorizontal: 7,
    borderRadius: 11,
    backgroundColor: 'rgba(76,117,255,.15)',
  },
  star: { width: 12, height: 12 },
  text: { ...textSize.small, color: colors.main },
});
