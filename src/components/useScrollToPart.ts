import { useImperativeHandle, useRef, type Ref } from 'react';
import type { View } from 'react-native';

import type { ScrollViewHandle } from './ScrollView';

/** Anything on the page that knows its place. */
export type Placed = Pick<View, 'measureLayout'> | null;
export type PageHandle = { scrollTo: (part: Placed) => void };

/** For a scrolling page whose owner brings its parts into view: `column` holds them all, with `collapsable` off. */
export function useScrollToPart(ref: Ref<PageHandle> | undefined, above = 0) {
  const scroller = useRef<ScrollViewHandle>(null);
  const column = useRef<View>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollTo: (part) => {
        if (!column.current) return;
        part?.measureLayout(column.current, (_x, y) => scroller.current?.scrollTo({ y: y - above, animated: true }));
      },
    }),
    [above],
  );
  return { scroller, column };
}
