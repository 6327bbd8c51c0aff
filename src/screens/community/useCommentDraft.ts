import { useEffect, useState } from 'react';

import type { ArticleRecord } from '@/api/community';

import { isShown } from './boards';
import { newComment, rested, withoutGone, type CommentDraft } from './commentDraft';

/** Longer than a finger takes to leave the key that has emptied the box: it would go on with what comes back. */
const REST = 700;

/** What is being written below an article; `thread` is the article with its comments, once they are known. */
export function useCommentDraft(thread: readonly ArticleRecord[] | undefined) {
  const [draft, setDraft] = useState<CommentDraft>(newComment);

  // Deleted, or by somebody whom the member has blocked: nobody would see the answer.
  const present = thread
    ? withoutGone(draft, (target) => !thread.some((one) => one.bbsNo === target.bbsNo && isShown(one)))
    : draft;
  if (present !== draft) setDraft(present);

  useEffect(() => {
    if (rested(draft) === draft) return;
    const timer = setTimeout(() => setDraft(rested), REST);
    return () => clearTimeout(timer);
  }, [draft]);
  return [present, setDraft] as const;
}
