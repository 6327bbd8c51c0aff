import { withTimeout } from '@/base/withTimeout';

import { picksSent } from './usePick';

/** An answer that is later than this has got lost: hearts mustn't keep a page from loading. */
const LONGEST_WAIT = 2000;

/** Loads a record that tells whether it is picked, once the server knows of every tap so far. */
export async function afterPicks<Loaded>(load: () => Promise<Loaded>) {
  await withTimeout(picksSent(), LONGEST_WAIT);
  return load();
}
