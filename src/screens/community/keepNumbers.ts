import type { ArticleRecord } from '@/api/community';
import { queryClient } from '@/api/queryClient';
import { changeEntries } from '@/components/list/changeEntries';

import type { Board } from './boards';

/** Begins the names of the queries that hold an article with its comments. */
export const THREAD_QUERY = 'community/article';

type Numbers = Partial<Pick<ArticleRecord, 'likeAt' | 'likeCnt' | 'answerCnt'>>;

/** Changes an article or a comment wherever it has been loaded: a row that scrolls away and back is drawn from there. */
export function keepNumbers({ kind, listQuery }: Board, bbsNo: number, numbers: Numbers) {
  changeEntries<ArticleRecord>([listQuery], (article) => article.bbsNo === bbsNo, numbers);
  queryClient.setQueriesData<ArticleRecord[]>({ queryKey: [THREAD_QUERY, kind] }, (thread) =>
    thread?.map((article) => (article.bbsNo === bbsNo ? { ...article, ...numbers } : article)),
  );
}
