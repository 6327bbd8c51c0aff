import type { GestureResponderEvent } from 'react-native';

/** A tap within this time (in milliseconds) and distance (in points) of the last one belongs to a double tap. */
export const DOUBLE_TAP_TIME = 300;
const DOUBLE_TAP_DISTANCE = 30;

/** Phones and browsers name the time differently. */
type Tap = { pageX?: number; pageY?: number; detail?: number; timestamp?: number; timeStamp?: number };

let last = { control: '', time: -Infinity, x: 0, y: 0 };

function compareWithLast(x: number, y: number, { timestamp, timeStamp }: Tap) {
  // The time of the touch itself: while the application is busy with the first tap, it receives the second one late.
  const time = timestamp ?? timeStamp ?? performance.now();
  const isSameFinger = time - last.time < DOUBLE_TAP_TIME && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP_DISTANCE;
  const control = isSameFinger ? last.control : undefined;
  return { time, x, y, control };
}

/**
 * Whether a tap belongs to a double tap on another control, which has made way for this one after the first tap: nobody
 * reads and decides that fast. Has to be called for every tap, as it also stores the tap to compare with the next one.
 */
export function isMeantForOtherControl(control: string, event?: GestureResponderEvent) {
  const tap: Tap = event?.nativeEvent ?? {};
  const { pageX: x, pageY: y, detail } = tap;
  if (x === undefined || y === undefined || detail === 0) return false; // from a keyboard or a screen reader
  const compared = compareWithLast(x, y, tap);
  last = { ...compared, control: compared.control ?? control };
  return last.control !== control;
}

/** For every touch of the root view: even a tap that hits no control, as on an opening screen, continues quick taps. */
export function noteTap({ nativeEvent }: GestureResponderEvent) {
  const [touch] = nativeEvent.changedTouches;
  const { control, ...tap } = compareWithLast(touch!.pageX, touch!.pageY, nativeEvent);
  if (control !== undefined) last = { ...tap, control };
}
