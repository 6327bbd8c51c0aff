import { StyleSheet } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

import { RoundCross } from './RoundCross';

/** A chip for something that is chosen; a tap removes it. */
export const ChosenChip = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <Touchable aria-label={`${name} 삭제`} hitSlop={5} style={styles.chip} onPress={onRemove}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <RoundCross size={16} />
  </Touchable>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    maxWidth: '100%',
    height: 34,
    alignItems: 'center',
    columnGap: 8,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 17,
    backgroundColor: colors.grayF,
  },
  name: { flexShrink: 1, ...textSize.body, color: colors.black },
});
