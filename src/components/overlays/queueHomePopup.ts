import { createSerialQueue } from '@/base/serialQueue';

/** The queue of the popups that greet the parent on the home tab: each waits until the one before it is closed. */
export const queueHomePopup = createSerialQueue();
