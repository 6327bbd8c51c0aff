import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { ScrollView } from '@/components/scrolling/ScrollView';
import { Text } from '@/components/text/Text';

import { readFacts, type Fact } from './readFacts';
import { ToolButton } from './ToolRows';

const LINE = 20;

/** A row that expands to show facts about the build and the device. */
export function DeviceInfoView({ even }: { even?: boolean }) {
  const [open, setOpen] = useState(false);
  const [mounted, setMounted] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const [facts, setFacts] = useState<Fact[]>([]);
  useEffect(() => {
    void readFacts().then(setFacts, () => undefined);
  }, []);
  useEffect(() => {
    Animated.timing(progress, { toValue: open ? 1 : 0, duration: 500, useNativeDriver: false }).start(
      ({ finished }) => {
        if (finished) setMounted(open);
      },
    );
  }, [open, progress]);

  const turn = (from: string) => ({
    transform: [{ rotate: progress.interpolate({ inputRange: [0, 1], outputRange: [from, '360deg'] }) }],
  });
  return (
    <>
      <ToolButton
        even={even}
        onPress={() => {
          setOpen(!open);
          if (!open) setMounted(true);
        }}
        renderAfterChildren={() => (
          <View style={styles.sign}>
            <Animated.View style={[styles.bar, turn('0deg')]} />
            <Animated.View style={[styles.bar, turn('90deg')]} />
          </View>
        )}
      >
        DEVICE INFO
      </ToolButton>
      {mounted && (
        <Animated.View style={[styles.table, { height: Animated.multiply(progress, facts.length * LINE + 20) }]}>
          <ScrollView horizontal contentContainerStyle={styles.facts}>
            <View>
              {facts.map(({ name, value }) => (
                <View key={name} style={styles.line}>
                  <Text style={[styles.text, styles.name]}>{name}</Text>
                  <Text style={styles.text}>{value}</Text>
                </View>
              ))}
            </View>
          </ScrollView>
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  sign: { width: 12, height: 12, marginRight: 6, alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', width: 10, height: 0.5, backgroundColor: 'black' },
  table: { overflow: 'hidden', backgroundColor: '#ddddddaa' },
  facts: { paddingVertical: 10, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', height: LINE, padding: 4 },
  text: { fontSize: 8, letterSpacing: -0.4, color: '#333' },
  name: { width: 80, color: '#999' },
});
