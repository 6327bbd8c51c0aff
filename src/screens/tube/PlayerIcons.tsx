import { StyleSheet, View } from 'react-native';

type TriangleProps = { width: number; height: number; left?: boolean };

const Triangle = ({ width, height, left }: TriangleProps) => (
  <View
    style={[
      styles.triangle,
      { borderTopWidth: height / 2, borderBottomWidth: height / 2 },
      left
        ? { borderRightWidth: width, borderRightColor: 'white' }
        : { borderLeftWidth: width, borderLeftColor: 'white' },
    ]}
  />
);
const Bar = ({ width, height }: { width: number; height: number }) => <View style={[styles.bar, { width, height }]} />;

export const PlayIcon = () => <Triangle width={38} height={47} />;
export const PauseIcon = () => (
  <View style={[styles.row, styles.pause]}>
    <Bar width={6} height={47} />
    <Bar width={6} height={47} />
  </View>
);
export const PreviousIcon = () => (
  <View style={styles.row}>
    <Bar width={3} height={24} />
    <Triangle width={19} height={24} left />
  </View>
);
export const NextIcon = () => (
  <View style={styles.row}>
    <Triangle width={19} height={24} />
    <Bar width={3} height={24} />
  </View>
);
/** Two strokes that point to the left. */
export const BackIcon = () => (
  <View style={styles.back}>
    <View style={styles.chevron} />
  </View>
);

const styles = StyleSheet.create({
  triangle: { width: 0, height: 0, borderTopColor: 'transparent', borderBottomColor: 'transparent' },
  bar: { backgroundColor: 'white' },
  row: { flexDirection: 'row' },
  pause: { gap: 12 },
  back: { width: 16, height: 24, alignItems: 'flex-end', justifyContent: 'center' },
  chevron: {
    width: 12,
    height: 12,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    borderColor: 'white',
    transform: [{ rotate: '45deg' }],
  },
});
