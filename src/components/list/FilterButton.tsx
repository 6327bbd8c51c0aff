import { StyleSheet } from 'react-native';

import { Chevron } from '@/components/Chevron';
import Popup from '@/components/overlays/Popup';
import { Text } from '@/components/Text';
import AppTheme from '@/components/theme';
import { Touchable } from '@/components/Touchable';

type Choice = { name: string; value?: string };
type FilterButtonProps = {
  choices: readonly Choice[];
  value: string | undefined;
  /** Shown while nothing particular is chosen. */
  label?: string;
  onChange: (value: string | undefined) => void;
};

/** Says how a list is sorted or filtered, and offers the other ways. */
export function FilterButton({ choices, value, label = '', onChange }: FilterButtonProps) {
  const index = choices.findIndex((choice) => choice.value === value);
  const choose = () =>
    Popup.show<Choice>({
      listProps: {
        list: choices,
        selectedItemIndex: index,
        onSelected: (choice) => {
          if (choice) onChange(choice.value);
        },
      },
    });
  return (
    <Touchable hitSlop={12} style={styles.button} onPress={choose}>
      <Text style={AppTheme.h3}>{value === undefined ? label : (choices[index]?.name ?? '')}</Text>
      <Chevron />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 20 } });
