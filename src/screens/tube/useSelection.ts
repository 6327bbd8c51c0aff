import type { TubeRecord } from '@/api/tube';
import { useStateOf } from '@/base/useStateOf';

export type Videos = readonly TubeRecord[];
export type Selection = { videos: Videos; change: (update: (before: Videos) => Videos) => void };

/** The chosen videos, in the order of choosing. Another `list`, such as one in another order, clears them. */
export function useSelection(list = ''): Selection {
  const [videos, change] = useStateOf<Videos>(list, () => []);
  return { videos, change };
}
