import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type ToggleButtonsProps<Item> = {
  items: readonly Item[];
  /** Has to be the same object as in `items`, not an equal one. */
  selected?: Item;
  onSelected?: (item: Item, index: number) => void;
  keyExtractor?: (item: Item, index: number) => string;
  labelExtractor?: (item: Item, index: number) => string;
  style?: StyleProp<ViewStyle>;
};

const labelAndIndex = (item: unknown, index: number) => `${item}_${index}`;

/** A row of buttons of which one is chosen. */
export default function ToggleButtons<Item>({
  items,
  selected,
  onSelected,
  keyExtractor = labelAndIndex,
  labelExtractor = String,
  style,
}: ToggleButtonsProps<Item>) {
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {items.map((item, index) => {
        const chosen = item === selected;
        return (
          <Touchable
            key={keyExtractor(item, index)}
            role="radio"
            aria-checked={chosen}
            onPress={() => onSelected?.(item, index)}
            style={[styles.button, chosen && styles.chosen]}
          >
            <Text style={[styles.label, chosen && styles.chosenLabel]}>{labelExtractor(item, index)}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 54,
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 6,
  },
  chosen: { borderWidth: 0, backgroundColor: colors.main },
  label: { ...textSize.large, letterSpacing: -0.16, textAlign: 'center', color: colors.gray8 },
  chosenLabel: { color: colors.white },
});
