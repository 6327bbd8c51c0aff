import type { EventName } from '@/base/eventBus';

/** A class can no longer be ordered: the list of the centre's classes loads again. */
export const ClassRefresh: EventName = 'ClassRefresh';
