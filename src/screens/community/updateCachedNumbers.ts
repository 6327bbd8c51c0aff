import type { ArticleRecord } from '@/api/community';
import { queryClient } from '@/api/queryClient';
import { updateCachedEntries } from '@/components/list/updateCachedEntries';

import type { Board } from './boards';

/** The beginning of the query keys of articles with their comments. */
export const THREAD_QUERY = 'community/article';

type Numbers = Partial<Pick<ArticleRecord, 'likeAt' | 'likeCnt' | 'answerCnt'>>;

/** Updates an article or a comment in the query cache, from which its row is rendered again after scrolling back. */
export function updateCachedNumbers({ kind, listQuery }: Board, bbsNo: number, numbers: Numbers) {
  updateCachedEntries<ArticleRecord>([listQuery], (article) => article.bbsNo === bbsNo, numbers);
  queryClient.setQueriesData<ArticleRecord[]>({ queryKey: [THREAD_QUERY, kind] }, (thread) =>
    thread?.map((article) => (article.bbsNo === bbsNo ? { ...article, ...numbers } : article)),
  );
}
