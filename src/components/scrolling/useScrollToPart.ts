import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { Keyboard, type View } from 'react-native';

import { focusedField } from '@/platform/keyboard';
import { OS } from '@/platform/system';

import type { ScrollViewHandle } from './ScrollView';

/** Anything on the page that knows its place. */
export type Placed = Pick<View, 'measureLayout'> | null;
/** `above`: how much of what comes before stays in view. */
export type PageHandle = { scrollTo: (part: Placed, above?: number) => void };

/** For a scrolling page whose owner brings its parts into view: `column` holds them all, with `collapsable` off. */
export function useScrollToPart(ref: Ref<PageHandle> | undefined, usualAbove = 0) {
  const scroller = useRef<ScrollViewHandle>(null);
  const column = useRef<View>(null);
  const scrollTo = (part: Placed, above = usualAbove) => {
    if (!column.current) return;
    part?.measureLayout(column.current, (_x, y) => scroller.current?.scrollTo({ y: y - above, animated: true }));
  };
  useImperativeHandle(ref, () => ({ scrollTo }));

  const uncover = useEffectEvent((keyboardTop: number) => {
    const field = focusedField();
    field?.measureInWindow((_x, y, _width, height) => {
      if (y + height > keyboardTop) scrollTo(field, 10);
    });
  });
  useEffect(() => {
    if (OS !== 'ios') return; // there a field of several lines stays behind the keyboard that comes for it
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => uncover(endCoordinates.screenY));
    return () => shown.remove();
  }, []);
  return { scroller, column };
}
