/** A part that fills this share of the view counts as visible, even if only a piece of it is. */
const SHARE = 0.2;

/** The index of the first visible part, or -1. The parts stand one below the other from `top` on. */
export function firstInView(heights: number[], top: number, offset: number, viewHeight: number) {
  let start = top - offset;
  return heights.findIndex((height) => {
    const end = start + height;
    const visible = Math.min(end, viewHeight) - Math.max(start, 0);
    start = end;
    return visible > 0 && (visible >= height || visible >= SHARE * viewHeight);
  });
}
