import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';

const COLUMNS = 3;

/** Blocks of random height, distributed over three columns. */
export default function BrickListSample() {
  const [heights] = useState(() => Array.from({ length: 20 }, () => 50 + Math.random() * 100));
  return (
    <ScrollView style={styles.screen}>
      <View style={styles.row}>
        {Array.from({ length: COLUMNS }, (_, column) => (
          <View key={column} style={styles.column}>
            {heights.map(
              (height, block) =>
                block % COLUMNS === column && (
                  <View key={block} style={[styles.block, { height }]}>
                    <Text style={styles.number}>{block}</Text>
                  </View>
                ),
            )}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch' },
  row: { flexDirection: 'row', marginHorizontal: 20 },
  column: { flex: 1, margin: 3, backgroundColor: 'purple' },
  block: { alignItems: 'center', justifyContent: 'center', marginVertical: 5, backgroundColor: 'tomato' },
  number: { color: 'white' },
});
