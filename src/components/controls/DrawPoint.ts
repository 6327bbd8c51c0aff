type Point = readonly [x: number, y: number];

/** The path of a line through these points, for a vector drawing. */
export const DrawPoint = ([first, ...others]: readonly [Point, ...Point[]], closed = false) =>
  `M${first.join(' ')} ${others.map((point) => `L${point.join(' ')}`).join(' ')}${closed ? ' Z' : ''}`;
