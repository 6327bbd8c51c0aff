import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useWindow } from '@/platform/useWindow';

/** Height of a header's row of buttons, below the safe area. */
export const HEADER_HEIGHT = 60;

/** The window, its safe area and what the application's own header leaves of it. */
export function useDimensionInsets() {
  const { width: wWidth, height: wHeight } = useWindow();
  const { top, left, right, bottom } = useSafeAreaInsets();
  return {
    headerHeight: HEADER_HEIGHT,
    contentWidth: wWidth - left - right,
    contentHeight: wHeight - HEADER_HEIGHT,
    wWidth,
    wHeight,
    top,
    left,
    right,
    bottom,
  };
}
