import { useState } from 'react';

import type { TubeRecord } from '@/api/tube';

export type Videos = readonly TubeRecord[];
export type Selection = { videos: Videos; change: (by: (held: Videos) => Videos) => void };

/** The chosen videos, in the order of choosing; another `list`, such as another order, begins with none. */
export function useSelection(list = ''): Selection {
  const [held, setHeld] = useState({ list, videos: [] as Videos });
  const of = (now: typeof held) => (now.list === list ? now.videos : []);
  return { videos: of(held), change: (by) => setHeld((now) => ({ list, videos: by(of(now)) })) };
}
