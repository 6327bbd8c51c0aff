import type { EventName } from '@/base/eventBus';

/** A child was registered or changed: lists of the member's children load again. */
export const ChildrenRegisterNModifyFinished: EventName<[true]> = 'ChildrenRegisterNModifyFinished';
