import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import { Images } from '@/components/look/images';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

type EmptyContentProps = {
  message?: ReactNode;
  /** Shown below the message, such as a button to another screen or suggested search words. */
  subContent?: ReactNode;
  image?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
};

/** A picture and a message in place of an empty list. */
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
    backgroundColor: 'rgba(0, 0, 0, .047)', // looks like `grayF` on white, but is visible on grey pages too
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
