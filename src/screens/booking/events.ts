import type { EventName } from '@/base/eventBus';

/** A child was registered or changed: lists of the member's children load again. */
export const ChildrenRegisterNModifyFinished: EventName<[true]> = 'ChildrenRegisterNModifyFinished';

/** A class can no longer be ordered: the list of the centre's classes loads again. */
export const ClassRefresh: EventName = 'ClassRefresh';
