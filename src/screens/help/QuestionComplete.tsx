import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Images } from '@/components/look/images';
import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** Replaces the form after a question was sent. */
export const QuestionComplete = ({ children }: { children?: ReactNode }) => (
  <View style={styles.page}>
    <View style={styles.middle}>
      <View style={styles.badge}>
        <Image source={Images.img_character_small_1} style={Images.size.img_character_small_1} />
      </View>
      <Text style={styles.message}>{'1:1 문의가 완료되었습니다\n'}</Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  badge: {
    width: 140,
    height: 140,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 70,
    backgroundColor: colors.grayF,
  },
  message: { ...AppTheme.h1, lineHeight: 28, textAlign: 'center' },
});
