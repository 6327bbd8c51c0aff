import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useWindow } from '@/platform/useWindow';

/** Height of a header's row of buttons, below the safe area. */
export const HEADER_HEIGHT = 60;

/** The sizes of the window, its safe area and the content below the application's own header. */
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
