import { StyleSheet } from 'react-native';

import { Chevron } from '@/components/controls/Chevron';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

/** A small framed button that leads to another screen. */
export const OutlinedLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable role="link" hitSlop={8} style={styles.link} onPress={onPress}>
    <Text style={AppTheme.h3}>{label}</Text>
    <Chevron direction="right" />
  </Touchable>
);

const styles = StyleSheet.create({
  link: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    paddingLeft: 14,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
});
