import { createSerialQueue } from '@/base/serialQueue';

/** Shows what greets the parent on the home tab: each popup waits until the one before it has been closed. */
export const greet = createSerialQueue();
