import { withTimeout } from '@/base/withTimeout';

import { picksSent } from './usePick';

/** After this many milliseconds a response counts as lost: hearts mustn't keep a page from loading. */
const LONGEST_WAIT = 2000;

/** Loads a record that says whether it is picked, after the server has answered for every tap so far. */
export async function afterPicks<Loaded>(load: () => Promise<Loaded>) {
  await withTimeout(picksSent(), LONGEST_WAIT);
  return load();
}
