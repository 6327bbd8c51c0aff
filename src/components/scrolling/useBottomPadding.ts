import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The bottom padding of content that scrolls to the bottom of the window, where the system's bar covers it. */
export function useBottomPadding(content: StyleProp<ViewStyle>) {
  const { bottom } = useSafeAreaInsets();
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = StyleSheet.flatten([content]);
  return { paddingBottom: Number(paddingBottom) + bottom };
}
