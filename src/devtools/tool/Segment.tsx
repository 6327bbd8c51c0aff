import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/text/Text';

type Item = { label?: string; value?: unknown } | string | number | boolean;

type SegmentProps<Entry extends Item> = {
  items: readonly Entry[];
  /** The selected item, or its `value`. */
  value: unknown;
  onPress: (item: Entry) => void;
};

const partsOf = (item: Item) => (typeof item === 'object' ? item : { value: item, label: undefined });

/** A segmented control: one of several items is selected. */
export function Segment<Entry extends Item>({ items, value, onPress }: SegmentProps<Entry>) {
  return (
    <View role="radiogroup" style={styles.pill}>
      {items.map((item, index) => {
        const { label, value: own } = partsOf(item);
        const chosen = own === value || item === value;
        return (
          <TouchableOpacity
            key={index}
            role="radio"
            aria-checked={chosen}
            onPress={() => onPress(item)}
            style={[styles.item, chosen && styles.chosen]}
          >
            <Text style={[styles.label, chosen && styles.chosenLabel]}>{label?.toUpperCase()}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', height: 35, overflow: 'hidden', borderRadius: 17.5, backgroundColor: '#eee' },
  item: { flex: 1, justifyContent: 'center' },
  chosen: { backgroundColor: '#333' },
  label: { fontSize: 8, textAlign: 'center', color: '#999' },
  chosenLabel: { color: '#fff' },
});
