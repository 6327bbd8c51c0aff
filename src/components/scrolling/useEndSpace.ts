import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What scrolls down to the window's foot ends with its own space and the room of the system's bar, which lies over it. */
export function useEndSpace(content: StyleProp<ViewStyle>) {
  const { bottom } = useSafeAreaInsets();
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = StyleSheet.flatten([content]);
  return { paddingBottom: Number(paddingBottom) + bottom };
}
