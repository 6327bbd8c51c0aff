import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';

type KeywordProps = { label: string; style?: StyleProp<ViewStyle>; pressColor?: string };

/** A keyword that each press selects or deselects, also a long one. */
function Keyword({ label, style, pressColor = 'yellow' }: KeywordProps) {
  const [on, setOn] = useState(false);
  return (
    <Pressable
      role="switch"
      aria-checked={on}
      onPress={() => setOn(!on)}
      style={[styles.pill, on && { backgroundColor: pressColor }, style]}
    >
      <Text style={[styles.label, on && styles.bold]}>{label}</Text>
    </Pressable>
  );
}

export default function KeywordSample() {
  return (
    <View style={styles.screen}>
      {Array.from({ length: 4 }, (_, index) => (
        <Keyword key={index} label="HelloWorld" style={styles.keyword} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 20, backgroundColor: 'white' },
  keyword: { margin: 1 },
  pill: {
    width: 200,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#dcdcdc',
  },
  label: { fontSize: 20, color: '#111' },
  bold: { fontWeight: 'bold' },
});
