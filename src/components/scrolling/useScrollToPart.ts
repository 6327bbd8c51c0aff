import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { Keyboard, type View } from 'react-native';

import { focusedField } from '@/platform/keyboard';
import { OS } from '@/platform/system';

import type { ScrollViewHandle } from './ScrollView';

/** A view on the page, whose position can be measured. */
export type Placed = Pick<View, 'measureLayout'> | null;
/** `above` is how many points above the part stay visible. */
export type PageHandle = { scrollTo: (part: Placed, above?: number) => void };

/** Lets a page's owner scroll to its parts. `column` is the view around them, which needs `collapsable={false}`. */
export function useScrollToPart(ref: Ref<PageHandle> | undefined, defaultAbove = 0) {
  const scroller = useRef<ScrollViewHandle>(null);
  const column = useRef<View>(null);
  const scrollTo = (part: Placed, above = defaultAbove) => {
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
    if (OS !== 'ios') return; // only iOS leaves a field of several lines behind the keyboard
    const listener = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => uncover(endCoordinates.screenY));
    return () => listener.remove();
  }, []);
  return { scroller, column };
}
