import { useImperativeHandle, useRef, type Ref } from 'react';
import type { View } from 'react-native';

import type { ScrollViewHandle } from './ScrollView';

/** Anything on the page that knows its place. */
export type Placed = Pick<View, 'measureLayout'> | null;
/** `above`: how much of what comes before stays in view. */
export type PageHandle = { scrollTo: (part: Placed, above?: number) => void };

/** For a scrolling page whose owner brings its parts into view: `column` holds them all, with `collapsable` off. */
export function useScrollToPart(ref: Ref<PageHandle> | undefined, usualAbove = 0) {
  const scroller = useRef<ScrollViewHandle>(null);
  const column = useRef<View>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollTo: (part, above = usualAbove) => {
        if (!column.current) return;
        part?.measureLayout(column.current, (_x, y) => scroller.current?.scrollTo({ y: y - above, animated: true }));
      },
    }),
    [usualAbove],
  );
  return { scroller, column };
}
