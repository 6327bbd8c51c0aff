import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';

import { clamp } from '@/base/clamp';

import { ASStore } from './ASStore';

type Point = { x: number; y: number };
type Options = {
  /** Under which the value outlives the run. */
  key?: string;
  initialValue?: Point;
  /** A touch shorter than `touchDelayMS` is a tap, however far the finger moved. */
  onPress?: () => void;
  touchDelayMS?: number;
  min?: Point;
  max?: Point;
};

const zero = { x: 0, y: 0 };
const lowest = { x: Number.MIN_SAFE_INTEGER, y: Number.MIN_SAFE_INTEGER };
const highest = { x: Number.MAX_SAFE_INTEGER, y: Number.MAX_SAFE_INTEGER };

/** A point that follows the finger: `pan` moves views, `responder` belongs to the view that is dragged. */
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
    // It may have been left there on a larger screen, or before this one was turned.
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
    // The finger's own time counts: a busy application hears of its touches late.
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
