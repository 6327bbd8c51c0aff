import { createContext, use, type ComponentProps, type Ref } from 'react';
import { ScrollView as NativeScrollView } from 'react-native';

import { RowScrollView } from '@/platform/scrolling';

export type ScrollViewHandle = NativeScrollView;
type ScrollViewProps = ComponentProps<typeof NativeScrollView> & { ref?: Ref<ScrollViewHandle> };

// Without an inset, iOS sometimes shows the scroll indicator in the middle of the screen.
const indicatorInsets = { right: 1 };

/** Whether the content is on tab pages that a swipe turns. */
export const OnTabPages = createContext(false);

export function ScrollView(props: ScrollViewProps) {
  const all = { scrollIndicatorInsets: indicatorInsets, ...props };
  const isRow = use(OnTabPages) && props.horizontal;
  return isRow && RowScrollView ? <RowScrollView {...all} /> : <NativeScrollView {...all} />;
}
