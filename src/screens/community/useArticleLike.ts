import { setArticleLike, type ArticleRecord } from '@/api/community';
import { invalidate } from '@/api/queries';
import { YesNo } from '@/base/utils';
import { usePick } from '@/components/hearts/usePick';
import { useMembersOnly } from '@/components/members/useMembersOnly';

import type { Board } from './boards';
import { keepNumbers } from './keepNumbers';

const WINDOW = 1500;

type LikeOptions = {
  board: Board;
  /** Besides, the true numbers are loaded. */
  onRefused?: (failure: unknown) => void;
};

/** The like of an article or a comment, wherever it is shown. */
export function useArticleLike(article: ArticleRecord, { board, onRefused }: LikeOptions) {
  const asMember = useMembersOnly();
  const { bbsNo } = article;
  const { picked, count, toggle } = usePick({
    id: `${board.kind}${bbsNo}`,
    record: article,
    picked: YesNo(article.likeAt),
    count: Number(article.likeCnt ?? 0),
    window: WINDOW,
    send: (liked) => setArticleLike({ likeAt: liked ? 'Y' : 'N', likeId: String(bbsNo), likeTy: board.kind }),
    keep: (liked, likeCnt) => keepNumbers(board, bbsNo, { likeAt: liked ? 'Y' : 'N', likeCnt }),
    onRefused: (_, failure) => {
      void invalidate(board.topic);
      onRefused?.(failure);
    },
  });
  return { liked: picked, likes: count, press: () => asMember(toggle) };
}
