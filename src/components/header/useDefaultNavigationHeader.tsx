import type { StackNavigationOptions } from '@react-navigation/stack';
import { useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderBackButton } from '../HeaderBackButton';
import { HEADER_HEIGHT, HeaderTitleStyle } from './Header';
import { HeaderCloseButton } from './HeaderCloseButton';

/** Room for the button on either side of the title. */
const BUTTON = 56;

/** The header of every stack: "card" goes back on the left, "modal" closes on the right. */
export function useDefaultNavigationHeader(
  type: 'card' | 'modal' = 'card',
  headerStyle?: StyleProp<ViewStyle>,
): StackNavigationOptions {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  return {
    headerTitleAlign: 'center',
    headerTitleAllowFontScaling: false,
    headerTitleStyle: HeaderTitleStyle,
    headerTitleContainerStyle: { maxWidth: width - 2 * BUTTON }, // the library lets a long title run under the button
    headerShadowVisible: false,
    headerStyle: [{ height: HEADER_HEIGHT + top }, headerStyle],
    headerLeftContainerStyle: { paddingLeft: 11 },
    headerRightContainerStyle: { paddingRight: 11 },
    headerLeft: ({ canGoBack }) => (canGoBack && type === 'card' ? <HeaderBackButton /> : null),
    headerRight: () => (type === 'modal' ? <HeaderCloseButton /> : null),
  };
}
