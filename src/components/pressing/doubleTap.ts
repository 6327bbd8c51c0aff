import type { GestureResponderEvent } from 'react-native';

/** A second tap that comes sooner, in milliseconds, and nearer, in points, belongs to the first. */
export const QUICK = 300;
const NEAR = 30;

/** As phones and as browsers name them. */
type Tap = { pageX?: number; pageY?: number; detail?: number; timestamp?: number; timeStamp?: number };

let last = { control: '', time: -Infinity, x: 0, y: 0 };

function follow(x: number, y: number, { timestamp, timeStamp }: Tap) {
  // The finger's own time: an application that is busy with the first tap comes to know late of the second.
  const time = timestamp ?? timeStamp ?? performance.now();
  const isSameFinger = time - last.time < QUICK && Math.hypot(x - last.x, y - last.y) < NEAR;
  const control = isSameFinger ? last.control : undefined;
  return { time, x, y, control };
}

/**
 * Whether a tap is the rest of quick taps that were meant for another control: what was pressed has made way for this
 * one meanwhile, and nobody reads and decides that fast. Every tap has to be asked about, as the next one follows it.
 */
export function isMeantForAnother(control: string, event?: GestureResponderEvent) {
  const tap: Tap = event?.nativeEvent ?? {};
  const { pageX: x, pageY: y, detail } = tap;
  if (x === undefined || y === undefined || detail === 0) return false; // the keyboard, or a screen reader
  const followed = follow(x, y, tap);
  last = { ...followed, control: followed.control ?? control };
  return last.control !== control;
}

/** For the view around everything: quick taps go on where one of them met no control, as on a screen that comes in. */
export function noteTap({ nativeEvent }: GestureResponderEvent) {
  const [touch] = nativeEvent.changedTouches;
  const { control, ...tap } = follow(touch!.pageX, touch!.pageY, nativeEvent);
  if (control !== undefined) last = { ...tap, control };
}
