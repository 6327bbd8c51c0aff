import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';

import { clamp } from '@/base/clamp';

import { ASStore } from './ASStore';

type Point = { x: number; y: number };
type Options = {
  /** Stores the position under this key, so that it is restored after a restart. */
  key?: string;
  initialValue?: Point;
  /** Called after a touch shorter than `touchDelayMS`, even if the finger has moved. */
  onPress?: () => void;
  touchDelayMS?: number;
  min?: Point;
  max?: Point;
};

const zero = { x: 0, y: 0 };
const lowest = { x: Number.MIN_SAFE_INTEGER, y: Number.MIN_SAFE_INTEGER };
const highest = { x: Number.MAX_SAFE_INTEGER, y: Number.MAX_SAFE_INTEGER };

/**
 * A position that a finger can drag. `pan` is the animated position; `responder` are the touch handlers for the view to
 * drag.
 */
export function useASGesutreResponder({
  key,
  initialValue = zero,
  onPress,
  touchDelayMS = 200,
  min = lowest,
  max = highest,
}: Options) {
  const [pan] = useState(() => new Animated.ValueXY(initialValue));
  const touch = useRef({ current: initialValue, start: zero, offset: zero, begun: 0 });

  const { x: left, y: top } = min;
  const { x: right, y: bottom } = max;
  useLayoutEffect(() => {
    const stored = key ? (ASStore.get(key) as Point | undefined) : undefined;
    const { x, y } = stored?.x && stored.y ? stored : touch.current.current;
    // The stored position may lie outside: it may come from a larger window, or from before the phone was turned.
    const value = { x: clamp(x, left, right), y: clamp(y, top, bottom) };
    touch.current.current = value;
    pan.setValue(value);
  }, [key, pan, left, top, right, bottom]);

  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { start, offset } = touch.current;
    const value = {
      x: clamp(start.x + pageX - offset.x, min.x, max.x),
      y: clamp(start.y + pageY - offset.y, min.y, max.y),
    };
    touch.current.current = value;
    pan.setValue(value);
    return value;
  };
  const responder = {
    onStartShouldSetResponder: () => true,
    // Measures with the events' timestamps, because a busy application handles touches late.
    onResponderGrant: ({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) => {
      const { current } = touch.current;
      touch.current = { current, start: current, offset: { x: pageX, y: pageY }, begun: timestamp };
    },
    onResponderMove: (event: GestureResponderEvent) => void follow(event),
    onResponderRelease: (event: GestureResponderEvent) => {
      if (onPress && event.nativeEvent.timestamp - touch.current.begun < touchDelayMS) onPress();
      const value = follow(event);
      if (key) ASStore.set(key, value);
    },
  };
  return { pan, responder };
}
