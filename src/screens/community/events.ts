import type { Flag, Id } from '@/api/types';
import type { EventName } from '@/base/eventBus';
import type { ChosenArea, ChosenPlace } from '@/navigation/routes';

export type ArticleNumbers = { likeCount: number; isLike: Flag; replyCount: number };

/** By which an article's page tells the row that it was opened from. */
export const rowEvent = (bbsNo: number): EventName<[ArticleNumbers]> => `ArticleListItem_${bbsNo}`;

export type ChosenTeacher = { code: Id; name: string; fullName: string; nickname: string; image?: string };

/** What a class review is about has been chosen. */
export const CommunityWriteFindTeacherEvent: EventName<
  [{ area: ChosenArea; classInfo: ChosenPlace; teacher: ChosenTeacher }]
> = 'CommunityWriteFindTeacherEvent';
