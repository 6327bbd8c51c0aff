import type { Flag } from '@/api/types';
import type { EventName } from '@/base/eventBus';

export type ArticleNumbers = { likeCount?: number; isLike: Flag; replyCount?: number };

/** By which an article's page tells the row that it was opened from. */
export const rowEvent = (bbsNo: number): EventName<[ArticleNumbers]> => `ArticleListItem_${bbsNo}`;
