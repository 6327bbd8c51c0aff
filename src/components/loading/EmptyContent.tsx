import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type EmptyContentProps = {
  message?: ReactNode;
  /** Stands below: a button to another screen, suggested words. */
  subContent?: ReactNode;
  image?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
};

/** What a list shows when it has nothing to show. */
export default function EmptyContent({
  message = '',
  subContent,
  image = Images.img_noList,
  style,
}: EmptyContentProps) {
  return (
    <View style={[styles.block, style]}>
      <View style={styles.badge}>
        <Image source={image} style={styles.picture} />
      </View>
      <Text style={styles.message}>{message}</Text>
      {subContent}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  badge: {
    width: 112,
    height: 112,
    alignItems: 'center',
    paddingTop: 10,
    borderRadius: 56,
    backgroundColor: 'rgba(0, 0, 0, .047)', // `grayF` on white, and still to be seen on grey pages
    overflow: 'hidden',
  },
  picture: { width: 108.5, height: 117, resizeMode: 'contain' },
  message: {
    maxWidth: '100%', // long words break instead of leaving the screen
    marginTop: 16,
    paddingHorizontal: 20,
    marginBottom: 30,
    ...textSize.large,
    letterSpacing: -0.16,
    color: colors.black,
    textAlign: 'center',
  },
});
