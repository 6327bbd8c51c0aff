import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type MapNoteProps = { message: string; action: string; onPress: () => void };

/** When the map opens, an address and places often arrive at once: the note would only flash. */
const DELAY = 300;

/** Says why the map shows no places, with a button that helps. */
export function MapNote({ message, action, onPress }: MapNoteProps) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  if (!isDue) return null;
  return (
    <View role="alert" style={styles.note}>
      <Text style={[AppTheme.h3, styles.message]}>{message}</Text>
      <Touchable hitSlop={14} onPress={onPress}>
        <Text style={[AppTheme.h3, AppTheme.textMain, AppTheme.bold]}>{action}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 20,
    backgroundColor: colors.white,
    boxShadow: '0 -3px 12px rgba(0, 0, 0, 0.1)',
  },
  message: { flex: 1, lineHeight: 20 },
});
