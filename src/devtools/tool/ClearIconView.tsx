import { StyleSheet, View } from 'react-native';

/** An icon for "clear": an eraser above a line. */
export function ClearIconView({ color = 'black' }: { color?: string }) {
  return (
    <View style={styles.icon}>
      <View style={[styles.rubber, { borderColor: color }]}>
        <View style={[styles.band, { backgroundColor: color }]} />
      </View>
      <View style={[styles.line, { backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 9, height: 9, alignItems: 'center' },
  rubber: {
    width: 6,
    height: 7,
    justifyContent: 'center',
    borderWidth: 0.5,
    borderRadius: 1,
    transform: [{ rotate: '45deg' }],
  },
  band: { height: 0.5 },
  line: { position: 'absolute', bottom: 0, width: 9, height: 0.5 },
});
