import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { StyleProp, ViewStyle } from 'react-native';

import { HeaderBackButton } from './HeaderBackButton';
import { HeaderCloseButton } from './HeaderCloseButton';
import { StackHeader } from './StackHeader';

/** The header of every stack: "card" goes back on the left, "modal" closes on the right. */
export function useDefaultNavigationHeader(
  type: 'card' | 'modal' = 'card',
  headerStyle?: StyleProp<ViewStyle>,
): NativeStackNavigationOptions {
  return {
    header: (props) => <StackHeader {...props} style={headerStyle} />,
    headerLeft: ({ canGoBack }) => (canGoBack && type === 'card' ? <HeaderBackButton /> : null),
    headerRight: () => (type === 'modal' ? <HeaderCloseButton /> : null),
  };
}
