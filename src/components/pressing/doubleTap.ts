import type { GestureResponderEvent } from 'react-native';

/** A second tap that comes sooner, in milliseconds, and nearer, in points, belongs to the first. */
export const QUICK = 300;
const NEAR = 30;

/** As phones and as browsers name them. */
type Tap = { pageX?: number; pageY?: number; detail?: number; timestamp?: number; timeStamp?: number };

let last = { control: '', time: -Infinity, x: 0, y: 0 };

/**
 * Whether a tap is the rest of quick taps that were meant for another control: what was pressed has made way for this
 * one meanwhile, and nobody reads and decides that fast. Every tap has to be asked about, as the next one follows it.
 */
export function isMeantForAnother(control: string, event?: GestureResponderEvent) {
  const { pageX: x, pageY: y, detail, timestamp, timeStamp }: Tap = event?.nativeEvent ?? {};
  if (x === undefined || y === undefined || detail === 0) return false; // the keyboard, or a screen reader
  const before = last;
  // The finger's own time: an application that is busy with the first tap comes to know late of the second.
  const time = timestamp ?? timeStamp ?? performance.now();
  const isSameFinger = time - before.time < QUICK && Math.hypot(x - before.x, y - before.y) < NEAR;
  const isMeant = before.control === control || !isSameFinger;
  last = { control: isMeant ? control : before.control, time, x, y };
  return !isMeant;
}
