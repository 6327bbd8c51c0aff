/** A part that fills this much of the list counts as seen even when it doesn't fit. */
const SHARE = 0.2;

/** The first of the parts that stand one below the other from `top` on and are in view; -1 for none. */
export function firstInView(heights: number[], top: number, offset: number, viewHeight: number) {
  let start = top - offset;
  return heights.findIndex((height) => {
    const end = start + height;
    const seen = Math.min(end, viewHeight) - Math.max(start, 0);
    start = end;
    return seen > 0 && (seen >= height || seen >= SHARE * viewHeight);
  });
}
