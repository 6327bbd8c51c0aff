import { clamp } from '@/base/clamp';

/** The track is this much shorter than the drag area, on each side. */
export const TRACK_MARGIN = 17;

/** The position in seconds for a touch that is `x` points from the left edge of the drag area. */
export function seekTarget(x: number, trackWidth: number, duration: number) {
  const inner = trackWidth - 2 * TRACK_MARGIN;
  if (inner <= 0) return 0;
  const place = (x * inner) / trackWidth - TRACK_MARGIN;
  return (clamp(place, 0, trackWidth - TRACK_MARGIN) / inner) * duration;
}

/** The played share of a video, as the bar shows it. */
export function playedShare(currentTime: number, duration: number) {
  const share = currentTime / duration;
  if (Number.isNaN(share)) return 0;
  return Number.isFinite(share) ? Math.max(share, 0) : 1;
}
