import { StyleSheet, View } from 'react-native';

import Button from '@/components/controls/Button';
import { colors } from '@/components/look/theme';

import type { PopupButton } from './popupOptions';

type FooterProps = {
  /** The popup's id, which makes the buttons' React keys unique. */
  id: string;
  buttons?: readonly PopupButton[];
  /** The buttons are at the bottom of the window and fill its safe area too. */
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
