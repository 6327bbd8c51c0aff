import { Pressable, StyleSheet } from 'react-native';

/** The touch layer around a popup. Screen readers skip it: they leave with the back key or a button. */
export function Outside({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      testID="outside"
      accessible={false}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, styles.layer]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ layer: { cursor: 'auto' } });
