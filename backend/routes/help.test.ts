/*
 * Checks inquiries with pictures, common questions, policies and partnership proposals. `form`
 * builds the multipart bodies, so a test only gives the text fields and the sizes of its files.
 * The tables are reset before each test; the first test then follows one inquiry from saving,
 * through its lists and a download, to a change.
 */
import type { FaqRecord, InquiryRecord } from '@/api/help';

import { app } from '../app';
import { ask, tokenOf } from '../ask';
import { nth } from '../data/helpers';
import { db, reset } from '../data/tables';

beforeEach(reset);

const megabyte = 1024 * 1024;
/**
 * Makes one file for each size. All have the same name and type, so a test can tell them apart
 * only by their length.
 */
const form = (values: object, sizes: number[] = []) => {
  const parts = new FormData();
  for (const [name, value] of Object.entries(values)) parts.append(name, String(value));
  for (const size of sizes)
    parts.append('files', new File([new Uint8Array(size).fill(7)], 'a.png', { type: 'image/png' }));
  return parts;
};
const inquiry = { ctgryCode: 'AUTH', qnaCn: '수업이 보이지 않아요', qnaSe: 'U', qnaSj: '수업 등록' };
const toTeacher = { ...inquiry, ctgryCode: '', qnaSe: 'T', instrctrNo: '208' };

test('a new inquiry with pictures comes first in its list, which only its member sees', async () => {
  const token = tokenOf(1001);
  const list = async (kind: 'list' | 'instrctr', as = token) =>
    (await ask(`GET /v1/help/qna-${kind}`, {}, as)).body as InquiryRecord[];
  await ask('POST /v1/help/qna-save', form(inquiry, [10, 20]), token);
  await ask('POST /v1/help/qna-save', form(toTeacher), token);
  // The three older inquiries follow the new one. The inquiry to a teacher, saved just after it,
  // belongs to the other list and must not appear here.
  const inquiries = await list('list');
  expect(inquiries).toMatchObject([
    { qnaTyNm: '수업등록 문의', qnaSj: '수업 등록', answerAt: 'N', bbsImsges: [{}, {}] },
    { qnaNo: 3 },
    { qnaNo: 2 },
    { qnaNo: 1 },
  ]);
  const { qnaNo, bbsImsges } = nth(inquiries, 0);
  const [first, second] = [nth(bbsImsges, 0), nth(bbsImsges, 1)];
  expect(await list('instrctr')).toMatchObject([{ instrctrNcnm: '나무쌤', bbsImsges: [] }, { qnaNo: 5 }, { qnaNo: 4 }]);
  expect([await list('list', tokenOf(1004)), await list('instrctr', tokenOf(1004))]).toEqual([[], []]);

  // The two pictures differ in length, so 20 bytes prove that this address leads to the second
  // one.
  const picture = await app.request(second.fileUrl);
  expect([picture.headers.get('Content-Type'), (await picture.arrayBuffer()).byteLength]).toEqual(['image/png', 20]);

  // Removes the first picture and adds another in the same request. The second must stay exactly
  // as it was, and the new one comes after it.
  const change = { ...inquiry, qnaNo, qnaSj: '다시', delFileNoList: first.fileNo };
  await ask('POST /v1/help/qna-modify', form(change, [30]), token);
  expect((await list('list'))[0]).toMatchObject({ qnaSj: '다시', bbsImsges: [second, {}] });
});

// In the last row each picture is below 10 MB, but together they have 11 MB, so the limit applies
// to the sum.
test.each([
  ['without a type', { ...inquiry, ctgryCode: '' }, []],
  ['without a title', { ...inquiry, qnaSj: '' }, []],
  ['to an unknown teacher', { ...toTeacher, instrctrNo: '999' }, []],
  ['of an unknown kind', { ...inquiry, qnaSe: 'X' }, []],
  ['with six pictures', inquiry, Array(6).fill(1) as number[]],
  ['with pictures of more than 10 MB', inquiry, [6 * megabyte, 5 * megabyte]],
])('an inquiry %s is refused', async (_, values, sizes) => {
  const answer = await ask('POST /v1/help/qna-save', form(values, sizes), tokenOf(1001));
  // The message must contain Korean text that can be shown to the member.
  expect(answer).toEqual({ status: 400, code: 400, message: expect.stringMatching(/[가-힣]/) });
  // The fresh tables hold five inquiries and no uploads. A refused request must add neither, not
  // even the files that came with it.
  expect([db.inquiries.length, db.uploads.size]).toEqual([5, 0]);
});

test('questions are filtered by category and word, and policies have all their versions', async () => {
  const questions = async (ctgryCode: string, srchwrd: string) =>
    ((await ask('POST /v1/help/faq', { ctgryCode, srchwrd })).body as FaqRecord[]).map(({ faqNo }) => faqNo);
  expect(await questions('', '')).toEqual([1, 2, 10, 11]);
  // The word occurs only in question 2, which belongs to `F2`. Together with `F1` it finds
  // nothing, so both filters have to match.
  expect([await questions('F2', ''), await questions('', '영수증'), await questions('F1', '영수증')]).toEqual([
    [2],
    [2],
    [],
  ]);

  const policies = (await ask('GET /v1/common/policy-list', { appTy: 'U' })).body as { registDt: string }[];
  const times = policies.map(({ registDt }) => registDt);
  // Newest first. `toSorted` returns a copy, so the order that was received is still there to
  // compare with.
  expect([times.length, times]).toEqual([3, times.toSorted().reverse()]);
  expect((await ask('GET /v1/common/terms-list', { appTy: 'U' })).body).toHaveLength(1);
});

test('a guest proposes a partnership, with ten megabytes of files at most', async () => {
  const proposal = {
    qestnSj: '제안',
    psitn: '숲 유치원',
    registNm: '박',
    moblphonNo: '010',
    qestnCn: ' ',
    email: 'a@b.c',
  };
  const send = async (sizes: number[]) => (await ask('POST /v1/etc/coprtn-save', form(proposal, sizes))).status;
  // The limit is inclusive: exactly ten megabytes pass, and one byte more is refused. The requests
  // run one after another, so the stored proposals below are in this order, without the refused
  // one.
  expect([await send([10 * megabyte + 1]), await send([10 * megabyte]), await send([])]).toEqual([400, 200, 200]);
  expect(db.proposals).toMatchObject([{ psitn: '숲 유치원', files: [{}] }, { files: [] }]);
});
