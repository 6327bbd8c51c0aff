import type { ComponentProps, Ref } from 'react';
import { ScrollView as NativeScrollView } from 'react-native';

export type ScrollViewHandle = NativeScrollView;
type ScrollViewProps = ComponentProps<typeof NativeScrollView> & { ref?: Ref<ScrollViewHandle> };

// Without an inset, iOS sometimes shows the scroll indicator in the middle of the screen.
const indicatorInsets = { right: 1 };

export function ScrollView(props: ScrollViewProps) {
  return <NativeScrollView scrollIndicatorInsets={indicatorInsets} {...props} />;
}
