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
import type { ArticleNumbers } from './events';
import { THREAD_QUERY } from './keepNumbers';

type ThreadOptions = {
  board: Board;
  bbsNo: number | undefined;
  /** What the opener knows of the article: shown until it has been loaded. */
  article?: Partial<ArticleRecord>;
  /** The event by which the opener's row learns the article's numbers. */
  keyName?: string;
  /** Leaves the page. */
  onGone: () => void;
};

/** Deleted or hidden; an absent flag hides nothing here. */
const isOff = ({ useAt, dspyAt }: ArticleRecord) => [useAt, dspyAt].some((flag) => flag && !YesNo(flag));

/** An article with its comments. One that was deleted or hidden meanwhile is announced and left. */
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
  const isGone = loaded !== undefined && isOff(loaded);
  const navigation = useNavigation();
  const onShowPopup = useEffectEvent(async () => {
    if (!navigation.isFocused()) return;
    void invalidate(board.topic); // whatever led here may still show it
    Popup.hideAll(); // what can be done about it
    await showNotice('블라인드 된 게시글이거나, 삭제된 게시글입니다.');
    onGone();
  });
  // Told over another screen, it would leave an empty page below.
  const tells = useIsFocused() && isGone;
  useEffect(() => {
    // Who has deleted it here, or blocked its author, leaves by himself once the lists show that.
    if (tells) void untilShown().then(() => setTimeout(onShowPopup));
  }, [tells]);

  const tellOpener = useEffectEvent(() => {
    // A like that the answer didn't know of has been put right in the cache by now.
    const article = queryClient.getQueryData<ArticleRecord[]>(queryKey)?.[0];
    if (!keyName || !article || isGone) return;
    const { likeCnt, likeAt, answerCnt } = article;
    emit<[ArticleNumbers]>(keyName, { likeCount: likeCnt, isLike: likeAt, replyCount: answerCnt });
  });
  // Again after each like, which changes what was loaded.
  useEffect(() => {
    if (loaded) tellOpener();
  }, [loaded]);

  // What the opener knew stays when the rest can't be loaded. A class tells no more than the title of its notice: too
  // little to count its likes, to answer it or to block its author.
  const thread = query.data ?? (known?.registId ? [known as ArticleRecord] : undefined);
  return { query, thread, isGone };
}
