import type { TubeRecord } from '@/api/tube';
import { useStateOf } from '@/base/useStateOf';

export type Videos = readonly TubeRecord[];
export type Selection = { videos: Videos; change: (by: (held: Videos) => Videos) => void };

/** The chosen videos, in the order of choosing. Another `list`, such as another order, begins with none. */
export function useSelection(list = ''): Selection {
  const [videos, change] = useStateOf<Videos>(list, () => []);
  return { videos, change };
}
