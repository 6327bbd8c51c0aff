import type { ArticleRecord } from '@/api/community';

import {
  answerTo,
  changeOf,
  newComment,
  prefixOf,
  afterPause,
  afterTyping,
  afterSending,
  afterDeletion,
} from './commentDraft';

const comment = { bbsNo: 5, mberNcnm: '하늘맘', registId: '1004', bbsCn: '좋아요' } as ArticleRecord;
const answer = { ...answerTo(comment, newComment), text: '저도요 To.하늘맘 ' };

test.each([
  // whole text of the box, text of the draft, whether it is still an answer
  ['To.하늘맘 저도요 To.하늘맘 !', '저도요 To.하늘맘 !', true],
  ['To.하늘 저도요 To.하늘맘 ', '저도요 To.하늘맘 ', true],
  ['To.하늘맘저도요 To.하늘맘 ', '저도요 To.하늘맘 ', true],
  ['To.하x늘맘 저도요 To.하늘맘 ', 'x저도요 To.하늘맘 ', true],
  ['x', 'x', true],
  ['To.하늘', '', false],
  ['', '', false],
])('an answer changed to "%s"', (full, text, answers) => {
  const after = afterTyping(answer, full);
  expect([after.text, after.target === comment]).toEqual([text, answers]);
});

test('deleting a letter of the prefix turns an empty answer into a new comment', () => {
  const empty = answerTo(comment, newComment);
  expect(prefixOf(empty)).toBe('To.하늘맘 ');
  expect(afterTyping(empty, 'To.하늘맘')).toEqual(newComment);
});

test('emptying a comment that is being changed starts a new one; an answer keeps the text of a new comment', () => {
  const change = changeOf(comment, newComment);
  expect(change.text).toBe(' 좋아요');
  expect(afterTyping(change, '좋아요!')).toEqual({ ...change, text: '좋아요!' });
  expect(afterTyping(change, '')).toEqual(newComment);
  expect(answerTo(comment, { text: '반가워요' }).text).toBe('반가워요');
  expect(answerTo(comment, change).text).toBe('');
  expect(prefixOf(answerTo({ ...comment, mberNcnm: undefined }, newComment))).toBe('To.1004 ');
});

test('sending a comment keeps what was typed and chosen meanwhile', () => {
  const sent = { text: '축하해요' };
  const other = { ...comment, bbsNo: 6 };
  expect(afterSending(sent, { text: '축하해요 정말' })).toEqual({ text: ' 정말' });
  expect(afterSending(answer, answer)).toEqual(newComment);
  expect(afterSending(answer, answerTo(other, answer))).toEqual({ target: other, text: '' });
  const change = changeOf(comment, newComment);
  expect(afterSending(sent, change)).toEqual(change);
  expect(afterSending(change, change)).toEqual(newComment);
});

test('changing a comment interrupts the one being written, which comes back afterwards', () => {
  const change = changeOf(comment, answer);
  expect(afterPause(afterSending(change, change))).toEqual(answer);
  expect(afterPause(afterTyping(change, ''))).toEqual(answer);
  expect(afterPause(afterTyping(afterTyping(change, ''), '새로'))).toMatchObject({ text: '새로' });
  expect(answerTo(comment, change).text).toBe(answer.text);
  // The interrupted comment was sent meanwhile.
  expect(afterPause(afterTyping(afterSending(answer, change), ''))).toEqual(newComment);
});

test('an answer keeps its text when its comment is deleted', () => {
  const isGone = () => true;
  expect(afterDeletion(answer, isGone)).toEqual({ text: answer.text });
  expect(afterDeletion(changeOf(comment, answer), isGone)).toEqual({ text: '', interrupted: { text: answer.text } });
  expect(afterDeletion(answer, () => false)).toBe(answer);
});
