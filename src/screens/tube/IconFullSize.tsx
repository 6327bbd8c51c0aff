import { StyleSheet, View } from 'react-native';

const corners = [
  { top: 0, left: 0, borderTopWidth: 2, borderLeftWidth: 2 },
  { top: 0, right: 0, borderTopWidth: 2, borderRightWidth: 2 },
  { bottom: 0, left: 0, borderBottomWidth: 2, borderLeftWidth: 2 },
  { bottom: 0, right: 0, borderBottomWidth: 2, borderRightWidth: 2 },
];

/** The full-screen icon: four corners. */
export const IconFullSize = ({ color = 'white', size = 20 }: { color?: string; size?: number }) => (
  <View style={{ width: size, height: size }}>
    {corners.map((corner, i) => (
      <View key={i} style={[styles.corner, { borderColor: color }, corner]} />
    ))}
  </View>
);

const styles = StyleSheet.create({ corner: { position: 'absolute', width: 7, height: 7 } });
