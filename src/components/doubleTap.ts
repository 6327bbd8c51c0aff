import type { GestureResponderEvent } from 'react-native';

/** A second tap that comes sooner, in milliseconds, and nearer, in points, belongs to the first. */
const QUICK = 300;
const NEAR = 30;

let last = { control: '', time: -Infinity, x: 0, y: 0 };

/**
 * Whether a tap is the rest of a double tap that was meant for another control: what was pressed has made way for this
 * one meanwhile, and nobody reads and decides that fast. Every tap has to be asked about, as the next one follows it.
 */
export function isMeantForAnother(control: string, event?: GestureResponderEvent) {
  const {
    pageX: x,
    pageY: y,
    detail,
  } = (event?.nativeEvent ?? {}) as { pageX?: number; pageY?: number; detail?: number };
  if (x === undefined || y === undefined || detail === 0) return false; // the keyboard, or a screen reader
  const before = last;
  last = { control, time: performance.now(), x, y };
  return before.control !== control && last.time - before.time < QUICK && Math.hypot(x - before.x, y - before.y) < NEAR;
}
