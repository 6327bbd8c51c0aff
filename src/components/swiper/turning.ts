import { clamp } from '@/base/clamp';

/** Where a swipe can end: one page further at most, on any page, or anywhere. */
export type Snap = 'page' | 'nearest' | 'none';

/** A finger that is lifted at this speed or faster turns the page, in pages per second. */
const FLICK_SPEED = 0.3;
/** How long pages glide on after a drag, in seconds, unless they turn one by one. */
const GLIDE_TIME = 0.3;

/** A drag. All positions are in pages. */
type Drag = {
  /** The page that was shown before the drag, or to which the pages were moving. */
  page: number;
  start: number;
  position: number;
};

/**
 * Where the pages come to rest after a drag; `speed` is in pages per second. With the snap `page`, a quick swipe leads
 * to the next page, so that several quick swipes all count, and a slow drag to the page that is mostly visible.
 */
export function restingPosition({ page, start, position }: Drag, speed: number, snap: Snap = 'page') {
  'worklet';
  if (snap !== 'page') {
    const end = position + speed * GLIDE_TIME;
    return snap === 'nearest' ? Math.round(end) : end;
  }
  if (Math.abs(speed) < FLICK_SPEED) return clamp(Math.round(position), page - 1, page + 1);
  const returns = (position - start) * speed < 0;
  return returns ? page : page + Math.sign(speed);
}

/** Beyond the first and the last page, the pages follow the finger only a little, as on a rubber band. */
export function rubberBand(position: number, last: number) {
  'worklet';
  const within = clamp(position, 0, last);
  return within + (position - within) * 0.3;
}

/** How many pages a page is to the right of the visible one; in a loop of `count` pages, on its nearer side. */
export function placeOf(page: number, position: number, count: number, loop: boolean) {
  'worklet';
  const offset = page - position;
  return loop ? offset - count * Math.round(offset / count) : offset;
}

type Moment = { x: number; time: number };
/** The last movements of a finger. */
export type Track = { from: Moment; last: Moment };

/** In milliseconds: long enough to measure on a slow phone, short enough to notice that the finger has stopped. */
const MEASURED_TIME = 100;

export function trackFinger(x: number, before?: Track): Track {
  'worklet';
  const last = { x, time: Date.now() };
  if (!before) return { from: last, last };
  return { from: last.time - before.from.time > MEASURED_TIME ? before.last : before.from, last };
}

/** The speed of a finger that is lifted at `x`, in points per second to the right; 0 if it had stopped before. */
export function fingerSpeed({ from, last }: Track, x: number) {
  'worklet';
  const now = Date.now();
  return now - last.time > MEASURED_TIME ? 0 : ((x - from.x) / Math.max(now - from.time, 1)) * 1000;
}
