import { clamp } from '@/base/clamp';

export type Size = { width: number; height: number };
export type Point = { x: number; y: number };
/** How a picture is drawn: moved from the middle of its page, then scaled. */
export type Zoom = Point & { scale: number };

export const REST: Zoom = { scale: 1, x: 0, y: 0 };
export const MOST = 3;

/** How far the scaled picture may move to each side before it leaves its page's edge. */
export function slack(scale: number, page: Size, picture: Size): Point {
  'worklet';
  const fit = Math.min(page.width / picture.width, page.height / picture.height) * scale;
  return {
    x: Math.max(0, (picture.width * fit - page.width) / 2),
    y: Math.max(0, (picture.height * fit - page.height) / 2),
  };
}

/** Keeps the picture over its page: no gap opens at a side that it could fill. */
export function within({ scale, x, y }: Zoom, page: Size, picture: Size): Zoom {
  'worklet';
  const most = slack(scale, page, picture);
  return { scale, x: clamp(x, -most.x, most.x), y: clamp(y, -most.y, most.y) };
}

/** Scales so that what lay under `from` lies under `to`; both are measured from the page's middle. */
export function scaleAt(start: Zoom, scale: number, from: Point, to: Point = from): Zoom {
  'worklet';
  const next = clamp(scale, 1, MOST);
  const ratio = next / start.scale;
  return { scale: next, x: to.x - ratio * (from.x - start.x), y: to.y - ratio * (from.y - start.y) };
}
