import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { ArticleRecord } from '@/api/community';
import { invalidate, untilShown } from '@/api/queries';
import { queryClient } from '@/api/queryClient';
import { emit } from '@/base/eventBus';
import { YesNo } from '@/base/utils';
import Popup from '@/components/overlays/Popup';
import { showNotice } from '@/components/overlays/questions';
import { useNavigation } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';

import type { Board } from './boards';
import type { ArticleNumbers } from './rowEvent';
import { THREAD_QUERY } from './updateCachedNumbers';

type ThreadOptions = {
  board: Board;
  bbsNo: number | undefined;
  /** What the previous screen knows of the article: shown until it has loaded. */
  article?: Partial<ArticleRecord>;
  /** The event that sends the article's numbers to the list row that opened it. */
  keyName?: string;
  /** Closes the screen. */
  onGone: () => void;
};

/** Whether an article is deleted or hidden. Here a missing flag means neither, unlike in `isShown`. */
const isRemoved = ({ useAt, dspyAt }: ArticleRecord) => [useAt, dspyAt].some((flag) => flag && !YesNo(flag));

/** Loads an article with its comments. If it is deleted or hidden, shows a notice and closes the screen. */
export function useThread({ board, bbsNo, article: known, keyName, onGone }: ThreadOptions) {
  const reader = useAppSelector((state) => state.user.auth.mberNo);
  const queryKey = [THREAD_QUERY, board.kind, bbsNo, reader] as const;
  const query = useQuery({
    queryKey,
    queryFn: () => board.load(bbsNo!),
    enabled: Boolean(bbsNo),
    placeholderData: (before: ArticleRecord[] | undefined) => before,
    gcTime: 0,
  });

  const loaded = query.isPlaceholderData ? undefined : query.data?.[0];
  const isGone = loaded !== undefined && isRemoved(loaded);
  const navigation = useNavigation();
  const onShowPopup = useEffectEvent(async () => {
    if (!navigation.isFocused()) return;
    void invalidate(board.topic); // the list that led here may still show the article
    Popup.hideAll(); // closes the menu of the article
    await showNotice('블라인드 된 게시글이거나, 삭제된 게시글입니다.');
    onGone();
  });
  // Only while this screen is in front: a notice over another one would leave this one open, and empty.
  const mustLeave = useIsFocused() && isGone;
  useEffect(() => {
    // Waits for the lists: by then the screen has closed by itself, without this notice, if the parent has deleted the
    // article here or blocked its author.
    if (mustLeave) void untilShown().then(() => setTimeout(onShowPopup));
  }, [mustLeave]);

  const sendNumbers = useEffectEvent(() => {
    // Reads the cache: likes that the response didn't contain yet have been corrected there.
    const article = queryClient.getQueryData<ArticleRecord[]>(queryKey)?.[0];
    if (!keyName || !article || isGone) return;
    const { likeCnt, likeAt, answerCnt } = article;
    emit<[ArticleNumbers]>(keyName, { likeCount: likeCnt, isLike: likeAt, replyCount: answerCnt });
  });
  // Also runs after each like, as that changes `loaded`.
  useEffect(() => {
    if (loaded) sendNumbers();
  }, [loaded]);

  // If loading fails, the article stays as the previous screen knows it. Of a class's notice that is only the title,
  // too little to like or answer it, or to block its author.
  const thread = query.data ?? (known?.registId ? [known as ArticleRecord] : undefined);
  return { query, thread, isGone };
}
