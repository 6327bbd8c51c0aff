import { Image, StyleSheet } from 'react-native';

import { Images } from '@/components/images';
import { Text } from '@/components/Text';
import { colors, textSize } from '@/components/theme';
import { Touchable } from '@/components/Touchable';

/** Something chosen, which a tap takes back. */
export const ChosenChip = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <Touchable hitSlop={5} style={styles.chip} onPress={onRemove}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Image source={Images.ic_g_delete_12} style={styles.cross} />
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    maxWidth: '100%',
    height: 34,
    alignItems: 'center',
    columnGap: 8,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: colors.grayF,
  },
  name: { flexShrink: 1, ...textSize.body, color: colors.black },
  cross: { width: 9, height: 9, resizeMode: 'contain' },
});
