import { clamp } from '@/base/clamp';

/** How the pages come to rest: one by one, on any page, or anywhere. */
export type Snap = 'page' | 'nearest' | 'none';

/** In pages per second: from here on a released finger throws the pages. */
const FLICK = 0.3;
/** Part of a second that a free drag is taken to go on. */
const GLIDE = 0.3;

/** A drag, in pages. */
type Drag = {
  /** Where the pages rested, or were going when the finger caught them. */
  page: number;
  start: number;
  position: number;
};

/**
 * Where a drag comes to rest. One by one: thrown, on the next page in that direction, so that hasty throws all count;
 * else on the one that is mostly seen. The speed counts in pages per second.
 */
export function landing({ page, start, position }: Drag, speed: number, snap: Snap = 'page') {
  'worklet';
  if (snap !== 'page') {
    const end = position + speed * GLIDE;
    return snap === 'nearest' ? Math.round(end) : end;
  }
  if (Math.abs(speed) < FLICK) return clamp(Math.round(position), page - 1, page + 1);
  const returns = (position - start) * speed < 0;
  return returns ? page : page + Math.sign(speed);
}

/** Beyond the first and the last page the finger pulls against a spring. */
export function held(position: number, last: number) {
  'worklet';
  const within = clamp(position, 0, last);
  return within + (position - within) * 0.3;
}

/** How many pages to the right of the window a page stands; in a circle of `count` pages it takes the shorter way. */
export function placeOf(page: number, position: number, count: number, loop: boolean) {
  'worklet';
  const offset = page - position;
  return loop ? offset - count * Math.round(offset / count) : offset;
}

type Moment = { x: number; time: number };
/** The last movements of a finger. */
export type Track = { from: Moment; last: Moment };

/** Long enough to be measured on a slow phone, short enough for a finger that rests to count as resting. */
const WINDOW = 100;

export function track(x: number, before?: Track): Track {
  'worklet';
  const last = { x, time: Date.now() };
  if (!before) return { from: last, last };
  return { from: last.time - before.from.time > WINDOW ? before.last : before.from, last };
}

/** In points per second to the right, for a finger that leaves at `x`; 0 when it has come to rest before. */
export function speedOf({ from, last }: Track, x: number) {
  'worklet';
  const now = Date.now();
  return now - last.time > WINDOW ? 0 : ((x - from.x) / Math.max(now - from.time, 1)) * 1000;
}
