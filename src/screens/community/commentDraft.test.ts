import type { ArticleRecord } from '@/api/community';

import { answerTo, changeOf, newComment, prefixOf, rested, typed, without, withoutGone } from './commentDraft';

const comment = { bbsNo: 5, mberNcnm: '하늘맘', registId: '1004', bbsCn: '좋아요' } as ArticleRecord;
const answer = { ...answerTo(comment, newComment), text: '저도요 To.하늘맘 ' };

test.each([
  // what the box then holds -> text, still an answer
  ['To.하늘맘 저도요 To.하늘맘 !', '저도요 To.하늘맘 !', true],
  ['To.하늘 저도요 To.하늘맘 ', '저도요 To.하늘맘 ', true],
  ['To.하늘맘저도요 To.하늘맘 ', '저도요 To.하늘맘 ', true],
  ['To.하x늘맘 저도요 To.하늘맘 ', 'x저도요 To.하늘맘 ', true],
  ['x', 'x', true],
  ['To.하늘', '', false],
  ['', '', false],
])('an answer changed to "%s"', (full, text, answers) => {
  const after = typed(answer, full);
  expect([after.text, after.target === comment]).toEqual([text, answers]);
});

test('deleting back into the prefix of an empty answer ends it', () => {
  const empty = answerTo(comment, newComment);
  expect(prefixOf(empty)).toBe('To.하늘맘 ');
  expect(typed(empty, 'To.하늘맘')).toEqual(newComment);
});

test('emptying a comment under change leads back to a new one; what was typed stays for an answer', () => {
  const change = changeOf(comment, newComment);
  expect(change.text).toBe(' 좋아요');
  expect(typed(change, '좋아요!')).toEqual({ ...change, text: '좋아요!' });
  expect(typed(change, '')).toEqual(newComment);
  expect(answerTo(comment, { text: '반가워요' }).text).toBe('반가워요');
  expect(answerTo(comment, change).text).toBe('');
  expect(prefixOf(answerTo({ ...comment, mberNcnm: undefined }, newComment))).toBe('To.1004 ');
});

test('a comment that was sent leaves what was typed and chosen meanwhile', () => {
  const sent = { text: '축하해요' };
  const other = { ...comment, bbsNo: 6 };
  expect(without(sent, { text: '축하해요 정말' })).toEqual({ text: ' 정말' });
  expect(without(answer, answer)).toEqual(newComment);
  expect(without(answer, answerTo(other, answer))).toEqual({ target: other, text: '' });
  const change = changeOf(comment, newComment);
  expect(without(sent, change)).toEqual(change);
  expect(without(change, change)).toEqual(newComment);
});

test('a change of a comment puts aside what was being written, and gives it back', () => {
  const change = changeOf(comment, answer);
  expect(rested(without(change, change))).toEqual(answer);
  expect(rested(typed(change, ''))).toEqual(answer);
  expect(rested(typed(typed(change, ''), '새로'))).toMatchObject({ text: '새로' });
  expect(answerTo(comment, change).text).toBe(answer.text);
  // It was sent meanwhile.
  expect(rested(typed(without(answer, change), ''))).toEqual(newComment);
});

test('an answer whose comment is gone keeps its text', () => {
  const isGone = () => true;
  expect(withoutGone(answer, isGone)).toEqual({ text: answer.text });
  expect(withoutGone(changeOf(comment, answer), isGone)).toEqual({ text: '', aside: { text: answer.text } });
  expect(withoutGone(answer, () => false)).toBe(answer);
});
