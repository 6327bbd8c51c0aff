import { StyleSheet, View } from 'react-native';

import Button from '@/components/controls/Button';
import { colors } from '@/components/look/theme';

import type { PopupButton } from './popupOptions';

type FooterProps = {
  /** Key of the popup's entry: makes the buttons' keys unique. */
  id: string;
  buttons?: readonly PopupButton[];
  /** The buttons reach down to the window's edge, below the safe area. */
  isBottom?: boolean;
  buttonPress: (index: number) => void;
};

/** The button row of a popup. */
export function Footer({ id, buttons = [], isBottom = true, buttonPress }: FooterProps) {
  if (buttons.length === 0) return null;
  return (
    <View style={styles.row}>
      {buttons.map((button, index) => {
        const record = typeof button === 'string' ? { label: button } : button;
        return (
          <Button
            key={`${id}-${index}`}
            {...record}
            isBottom={isBottom}
            containerStyle={[styles.share, record.containerStyle]}
            onPress={() => buttonPress(index)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.white },
  share: { flex: 1 },
});
