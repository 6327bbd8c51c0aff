import { clamp } from '@/base/clamp';

export type Size = { width: number; height: number };
export type Point = { x: number; y: number };
/** How a picture is drawn: moved from the middle of its page, then scaled. */
export type Zoom = Point & { scale: number };

export const UNZOOMED: Zoom = { scale: 1, x: 0, y: 0 };
export const MAX_SCALE = 3;

/** How far the scaled picture can move to each side before a gap opens at the edge of its page. */
export function maxOffset(scale: number, page: Size, picture: Size): Point {
  'worklet';
  const fit = Math.min(page.width / picture.width, page.height / picture.height) * scale;
  return {
    x: Math.max(0, (picture.width * fit - page.width) / 2),
    y: Math.max(0, (picture.height * fit - page.height) / 2),
  };
}

/** Moves the picture back if there is a gap at an edge of the page that it could fill. */
export function keepOnPage({ scale, x, y }: Zoom, page: Size, picture: Size): Zoom {
  'worklet';
  const most = maxOffset(scale, page, picture);
  return { scale, x: clamp(x, -most.x, most.x), y: clamp(y, -most.y, most.y) };
}

/** Scales the picture so that its point at `from` moves to `to`. Both are measured from the middle of the page. */
export function scaleAt(start: Zoom, scale: number, from: Point, to: Point = from): Zoom {
  'worklet';
  const next = clamp(scale, 1, MAX_SCALE);
  const ratio = next / start.scale;
  return { scale: next, x: to.x - ratio * (from.x - start.x), y: to.y - ratio * (from.y - start.y) };
}
