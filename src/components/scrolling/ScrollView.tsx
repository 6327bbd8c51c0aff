import type { ComponentProps, Ref } from 'react';
import { ScrollView as NativeScrollView } from 'react-native';

export type ScrollViewHandle = NativeScrollView;
type ScrollViewProps = ComponentProps<typeof NativeScrollView> & { ref?: Ref<ScrollViewHandle> };

// iOS puts the indicator into the middle of the screen now and then unless it has an inset.
const indicatorInsets = { right: 1 };

export function ScrollView(props: ScrollViewProps) {
  return <NativeScrollView scrollIndicatorInsets={indicatorInsets} {...props} />;
}
