import { useEffect, useState } from 'react';

import type { ArticleRecord } from '@/api/community';

import { isShown } from './boards';
import { newComment, afterPause, afterDeletion, type CommentDraft } from './commentDraft';

/** Long enough to release the delete key that has emptied the box: it would also delete the comment that comes back. */
const RESTORE_DELAY = 700;

/** The comment being written below an article; `thread` is the article with its comments, once loaded. */
export function useCommentDraft(thread: readonly ArticleRecord[] | undefined) {
  const [draft, setDraft] = useState<CommentDraft>(newComment);

  // Nobody would see an answer to a comment that is deleted, or whose author the member has blocked.
  const current = thread
    ? afterDeletion(draft, (target) => !thread.some((one) => one.bbsNo === target.bbsNo && isShown(one)))
    : draft;
  if (current !== draft) setDraft(current);

  useEffect(() => {
    if (afterPause(draft) === draft) return;
    const timer = setTimeout(() => setDraft(afterPause), RESTORE_DELAY);
    return () => clearTimeout(timer);
  }, [draft]);
  return [current, setDraft] as const;
}
