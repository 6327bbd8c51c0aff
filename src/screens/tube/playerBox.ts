import type { EdgeInsets } from 'react-native-safe-area-context';

type Size = { width: number; height: number };

/** The box of the small player: beside the playlist, or above it in browsers that can't be turned to landscape. */
export function playerBox({ width, height }: Size, { top, left, right }: EdgeInsets) {
  const free = width - left - right;
  if (height > width) return { width: free, height: (free * 9) / 16, top, left };
  const small = free / 1.8;
  return { width: small, height: small / 2.2, top: top || 20, left: left || 20 };
}
