import type { ArticleRecord } from '@/api/community';

/** What stands in the comment box: a new comment, an answer to `target`, or `target` being changed. */
export type CommentDraft = {
  text: string;
  target?: ArticleRecord;
  isChange?: boolean;
  /** Was being written when a change began; comes back when the box is empty again. */
  aside?: CommentDraft;
};

export const newComment: CommentDraft = { text: '' };

/** The box after a while in which nothing was typed. */
export const rested = (draft: CommentDraft) =>
  draft.text === '' && !draft.target && draft.aside ? draft.aside : draft;

const endOfChange = ({ aside }: CommentDraft): CommentDraft => ({ text: '', aside });

export function answerTo(target: ArticleRecord, draft: CommentDraft): CommentDraft {
  const { text, aside } = rested(draft.isChange ? endOfChange(draft) : draft);
  return { target, text, aside };
}
export const changeOf = (target: ArticleRecord, draft: CommentDraft): CommentDraft => ({
  target,
  isChange: true,
  text: ` ${target.bbsCn ?? ''}`,
  aside: draft.isChange || draft.text.trim() === '' ? draft.aside : draft,
});

/** Stands before the text of an answer, and is not part of it. */
export const prefixOf = ({ target, isChange }: CommentDraft) =>
  target && !isChange ? `To.${target.mberNcnm || target.registId} ` : '';

/** The box after typing; `full` is all that it holds, the prefix included. */
export function typed(draft: CommentDraft, full: string): CommentDraft {
  if (draft.isChange) return full === '' ? endOfChange(draft) : { ...draft, text: full };
  const prefix = prefixOf(draft);
  if (full.startsWith(prefix)) return { ...draft, text: full.slice(prefix.length) };

  // The prefix was damaged: what the change left of the text, and what it added, are still meant.
  const before = prefix + draft.text;
  let start = 0;
  while (start < full.length && full[start] === before[start]) start++;
  let end = 0;
  const most = Math.min(full.length, before.length) - start;
  while (end < most && full.at(-1 - end) === before.at(-1 - end)) end++;
  const added = full.slice(start, full.length - end);
  const left = draft.text.slice(Math.max(0, draft.text.length - end));
  if (!added && full.length < prefix.length) return { text: left, aside: draft.aside };
  return { ...draft, text: added + left };
}

/** The box once `sent` has been taken: what was typed meanwhile stays, and so does another comment to answer. */
export function without(sent: CommentDraft, now: CommentDraft): CommentDraft {
  const isSame = now.target === sent.target && now.isChange === sent.isChange;
  if (now.isChange && !isSame) return { ...now, aside: now.aside && without(sent, now.aside) };
  if (!now.text.startsWith(sent.text)) return now;
  const text = now.text.slice(sent.text.length);
  return isSame ? { text, aside: now.aside } : { ...now, text };
}

/** The box once comments are gone: the text of an answer stays without whom it was for. */
export function withoutGone(draft: CommentDraft, isGone: (comment: ArticleRecord) => boolean): CommentDraft {
  const aside = draft.aside && withoutGone(draft.aside, isGone);
  if (draft.target && isGone(draft.target)) return { text: draft.isChange ? '' : draft.text, aside };
  return aside === draft.aside ? draft : { ...draft, aside };
}
