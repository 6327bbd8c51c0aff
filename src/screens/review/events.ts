import type { ClassReviewRecord } from '@/api/myClasses';
import type { EventName } from '@/base/eventBus';

/** A class was reviewed, or its fee asked to be moved: what shows the member's classes loads them anew. */
export const ClassReviewReviewWriteSuccessEvent: EventName<[classInfo?: ClassReviewRecord]> =
  'ClassReviewReviewWriteSuccessEvent';
