import type { Flag } from '@/api/types';
import type { EventName } from '@/base/eventBus';

export type ArticleNumbers = { likeCount?: number; isLike?: Flag; replyCount?: number };

/** The event by which an article's screen sends its numbers to the list row that opened it. */
export const rowEvent = (bbsNo: number): EventName<[ArticleNumbers]> => `ArticleListItem_${bbsNo}`;
