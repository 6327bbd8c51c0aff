import type { ArticleRecord } from '@/api/community';

/** The content of the comment box: a new comment, an answer to `target`, or `target` being changed. */
export type CommentDraft = {
  text: string;
  target?: ArticleRecord;
  isChange?: boolean;
  /** The comment that was being written when a change began. It comes back when the box is empty again. */
  interrupted?: CommentDraft;
};

export const newComment: CommentDraft = { text: '' };

/** The draft after a pause in typing: if the box is empty, an interrupted comment comes back. */
export const afterPause = (draft: CommentDraft) =>
  draft.text === '' && !draft.target && draft.interrupted ? draft.interrupted : draft;

const afterChange = ({ interrupted }: CommentDraft): CommentDraft => ({ text: '', interrupted });

export function answerTo(target: ArticleRecord, draft: CommentDraft): CommentDraft {
  const { text, interrupted } = afterPause(draft.isChange ? afterChange(draft) : draft);
  return { target, text, interrupted };
}
export const changeOf = (target: ArticleRecord, draft: CommentDraft): CommentDraft => ({
  target,
  isChange: true,
  text: ` ${target.bbsCn ?? ''}`,
  interrupted: draft.isChange || draft.text.trim() === '' ? draft.interrupted : draft,
});

/** The name that the box shows before an answer; it isn't part of the text. */
export const prefixOf = ({ target, isChange }: CommentDraft) =>
  target && !isChange ? `To.${target.mberNcnm || target.registId} ` : '';

/** The draft after typing; `full` is the whole text of the box, including the prefix. */
export function afterTyping(draft: CommentDraft, full: string): CommentDraft {
  if (draft.isChange) return full === '' ? afterChange(draft) : { ...draft, text: full };
  const prefix = prefixOf(draft);
  if (full.startsWith(prefix)) return { ...draft, text: full.slice(prefix.length) };

  // The edit has damaged the prefix. The draft keeps what was added, and what is left of the text after the prefix.
  const before = prefix + draft.text;
  let start = 0;
  while (start < full.length && full[start] === before[start]) start++;
  let end = 0;
  const most = Math.min(full.length, before.length) - start;
  while (end < most && full.at(-1 - end) === before.at(-1 - end)) end++;
  const added = full.slice(start, full.length - end);
  const left = draft.text.slice(Math.max(0, draft.text.length - end));
  if (!added && full.length < prefix.length) return { text: left, interrupted: draft.interrupted };
  return { ...draft, text: added + left };
}

/** The draft after `sent` has been sent. What was typed or chosen meanwhile stays. */
export function afterSending(sent: CommentDraft, now: CommentDraft): CommentDraft {
  const isSame = now.target === sent.target && now.isChange === sent.isChange;
  if (now.isChange && !isSame) return { ...now, interrupted: now.interrupted && afterSending(sent, now.interrupted) };
  if (!now.text.startsWith(sent.text)) return now;
  const text = now.text.slice(sent.text.length);
  return isSame ? { text, interrupted: now.interrupted } : { ...now, text };
}

/** The draft after comments have been deleted: an answer to one of them keeps its text, as a new comment. */
export function afterDeletion(draft: CommentDraft, isGone: (comment: ArticleRecord) => boolean): CommentDraft {
  const interrupted = draft.interrupted && afterDeletion(draft.interrupted, isGone);
  if (draft.target && isGone(draft.target)) return { text: draft.isChange ? '' : draft.text, interrupted };
  return interrupted === draft.interrupted ? draft : { ...draft, interrupted };
}
