import type { MyTeacherRecord } from '@/api/mypage';
import type { EventName } from '@/base/eventBus';

/** The teacher that a question goes to has been chosen. */
export const SelectQuestionTeacherEvent: EventName<[MyTeacherRecord]> = 'SelectQuestionTeacherEvent';
