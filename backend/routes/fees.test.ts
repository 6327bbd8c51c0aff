/*
 * Sends requests to the fee, transfer and souvenir routes, as member 1001 unless a test names
 * another. The helpers build on each other: `call` returns the whole answer, which refusals need,
 * `body` insists on status 200 and unwraps the body, and `history` asks for days counted from
 * today. Requests change the shared tables, so these are reset before each test. Within a test,
 * each step relies on the state left by the steps before it, so their order matters.
 */
import type { ClassOrderSheetInfo, FeeOrderDetail, FeePaymentEntry } from '@/api/classes';
import type { MyClassRecord } from '@/api/types';

import { app } from '../app';
import { ask, tokenOf } from '../ask';
import type { CallName } from '../calls';
import { find, format, daysFromNow, nth } from '../data/helpers';
import { db, reset } from '../data/tables';

beforeEach(reset);

const call = (name: CallName, values: object = {}, mberNo = 1001) => ask(name, values, tokenOf(mberNo));
/**
 * The type parameter is an unchecked cast, so only the matchers in the calling test prove the
 * shape of an answer.
 */
const body = async <Body>(name: CallName, values: object = {}, mberNo = 1001) => {
  const answer = await call(name, values, mberNo);
  expect(answer).toMatchObject({ status: 200 });
  return answer.body as Body;
};
const date = (days: number) => format(daysFromNow(days), 'yyyy-MM-dd');
/**
 * Offsets are days from today, negative for the past. The page size of 100 keeps all fees of these
 * tests on the first page, so a length is the full number of matches.
 */
const history = async (days = -90, until = 0) => {
  const query = { startDt: date(days), endDt: date(until), pageNum: '1', pageSize: '100' };
  return (await body<{ list: FeePaymentEntry[] }>('GET /v1/mypage/my-tchaid-order-list', query)).list;
};

test('the fee history covers the requested days, and marks unpaid fees of ended classes', async () => {
  expect(await history()).toHaveLength(12);
  expect(await history(-150)).toHaveLength(14);
  // Start and end are the same day here, and its fee is still found, so both ends of the range are
  // inclusive.
  expect(await history(-10, -10)).toMatchObject([{ orderId: 'T3001', purchsPc: 35_000, classDay: '월' }]);
  const ended = (await history(-150)).filter((fee) => fee.resveSttusNm === '수업종료');
  expect(ended).toMatchObject([{ orderId: 'T3008', chldrnList: { length: 3 } }]);
  // Clients know an unpaid fee by the missing status code; only the name of the status is sent.
  expect(ended[0]).not.toHaveProperty('resveSttus');
  expect((await call('GET /v1/mypage/my-tchaid-order-list', { startDt: '어제' })).code).toBe(400);
});

test('a class is registered; its fee is paid, moved to another class, and cancelled on request', async () => {
  const registration = { classNo: 8001, schdulNo: 80011, chldrnNo: 502, lrnMberNo: '' };
  await body('POST /v1/my/classinfo-save', registration);
  // Asks for the list anew each time, because the progress of the card changes with each stage:
  // `NEEDPAY`, `COMPTPAY`, `REQTRN`, then `TRN01`.
  const card = async () => {
    const { list } = await body<{ list: MyClassRecord[] }>('GET /v1/mypage/my-class-list', { srchTy: 'ING' });
    return list.find((record) => record.classNo === 8001)!;
  };
  // The list starts with the newest fee, so the registration above put its fee at index 0.
  const fee = nth(await history(), 0);
  expect(fee).toMatchObject({ classNo: 8001, resveSttusNm: '결제필요', cancelPosblAt: 'N' });
  expect(fee).not.toHaveProperty('resveSttus');
  expect(await card()).toMatchObject({ progrsStts: 'NEEDPAY' });
  const cancel = (canclCode: string, canclMssage = '') =>
    call('GET /v1/mypage/my-tchaid-order-cancl', { orderId: fee.orderId, canclCode, canclMssage });
  // The route wants status `RE01` before it looks at the reason, so an unpaid fee can't be
  // cancelled.
  expect((await cancel('TCC01')).code).toBe(400);

  const line = { classNo: 8001, schdulNo: 80011, chldrnNo: 502, chldrnRemark: '', tchaidAt: 'Y' };
  // The sheet has to come before the payment, which sends back its `tmprNo` and `orderId`.
  const sheet = await body<ClassOrderSheetInfo>('POST /v1/ylclass/order-sheet-droper-info', [line]);
  const payment = JSON.stringify({ tmprNo: sheet.tmprNo, orderId: sheet.orderId, orderTy: 'T', amt: 35_000 });
  const paid = await app.request('/api/page/smartroPayAprv', { method: 'POST', body: payment });
  expect(paid.status).toBe(200);
  expect((await history())[0]).toMatchObject({ orderId: fee.orderId, resveSttus: 'RE01', cancelPosblAt: 'Y' });
  // Payment updates the existing fee: 12 at the start plus one from the registration.
  expect(await history()).toHaveLength(13);
  expect(await card()).toMatchObject({ progrsStts: 'COMPTPAY' });
  expect(await body('GET /v1/on/mber/payment')).toEqual({ applcGradCode: 'AP03', totPayment: 120_000 });

  const transfer = {
    chldrnNo: 502,
    bfchgClassNo: 8001,
    bfchgSchdulNo: 80011,
    bfchgInstrctrNo: 208,
    aftchClassNo: 8102,
    aftchSchdulNo: 81023,
    aftchInstrctrNo: 207,
  };
  const move = (values = {}) => call('POST /v1/mypage/my-tchaid-fee-transfer', { ...transfer, ...values });
  // Being paid is not enough for a move. The progress is still `COMPTPAY`, and the route demands
  // `REQTRN`.
  expect((await move()).message).toMatch(/이관할 수 없는/);
  // The order id is one letter followed by the id of the enrolment, so `slice(1)` leads from the
  // fee to the row whose flag is set.
  find(db.enrolments, 'resveId', fee.orderId!.slice(1))!.trnsfrAt = 'Y';
  expect(await card()).toMatchObject({ progrsStts: 'REQTRN' });
  expect((await move({ aftchInstrctrNo: 206 })).code).toBe(400);
  expect((await move({ aftchClassNo: 8002, aftchSchdulNo: 80021, aftchInstrctrNo: 208 })).code).toBe(400);
  expect((await move()).body).toEqual({ saveAt: true });
  // The progress has left `REQTRN` by now, so this answer depends on the route looking for a
  // duplicate before it checks the progress.
  expect((await move()).body).toEqual({ duplicated: true });
  expect(await card()).toMatchObject({ progrsStts: 'TRN01' });
  const old = { chldrnNo: 502, classNo: 8001, schdulNo: 80011 };
  expect(await body('GET /v1/mypage/my-tchaid-fee-transfer-detail', old)).toMatchObject([
    { tag: 'BEFORE', classNm: '옐루챔프 첫걸음', instrctrNcnm: '나무쌤' },
    { tag: 'AFTER', classNm: '옐루챔프 2단계', classDay: '수', instrctrNcnm: '바다쌤' },
  ]);

  expect((await cancel('')).code).toBe(400);
  // A requested transfer doesn't prevent cancelling, as the fee itself is still `RE01`.
  expect((await cancel('TCC03', '이사를 가요.')).status).toBe(200);
  expect((await cancel('TCC03', '이사를 가요.')).code).toBe(400);
  expect((await history())[0]).toMatchObject({ resveSttus: 'RE03', cancelPosblAt: 'N' });
  const detail = await body<FeeOrderDetail>('GET /v1/mypage/my-tchaid-order-detail', { orderId: fee.orderId });
  expect(detail).toMatchObject({
    classList: [{ resveSttus: 'RE03', canclName: '직접 입력', canclMssage: '이사를 가요.', purchsPc: 35_000 }],
    canclMassgeList: { length: 4 },
  });
});

test('centres to move a fee to, by name or address', async () => {
  const centres = async (srchwrd: string) => {
    const answer = await ask('GET /v1/ylsearch/class-cltur-list', { placeTy: 'EX01', srchwrd });
    return (answer.body as { bcncNo: number }[]).map(({ bcncNo }) => bcncNo);
  };
  expect(await centres('관악')).toEqual([107, 108, 109]);
  expect(await centres('봉천 문화')).toEqual([109]);
  expect(await centres('없는곳')).toEqual([]);
});

test('a child with a current class can get each souvenir once', async () => {
  const classes = (chldrnNo: number) => call('GET /v1/mypage/my-recent-class-info', { chldrnNo });
  expect((await classes(501)).body).toEqual(
    expect.arrayContaining([expect.objectContaining({ classNo: 8101, schdulNo: 81011, instrctrNo: 206 })]),
  );
  // Child 503 has enrolments, but none that can be chosen, and gets an empty list. Child 505 has
  // no enrolment at all, and that answer has no body.
  expect((await classes(503)).body).toEqual([]);
  expect(await classes(505)).toEqual({ status: 200 });

  const request = { chldrnNo: 501, classNo: 8101, schdulNo: 81011, instrctrNo: 206, classSvenrCd: 'CSV002' };
  const apply = (values = {}) => call('POST /v1/mypage/my-class-svenr-save', { ...request, ...values });
  // The fresh tables already hold this souvenir for the child, so even the first request is a
  // duplicate.
  expect((await apply({ classSvenrCd: 'CSV001' })).body).toEqual({ duplicated: true });
  expect((await apply({ classNo: 8106, schdulNo: 81061, instrctrNo: 210 })).code).toBe(400);
  expect((await apply({ classSvenrCd: 'CSV009' })).code).toBe(400);
  expect((await apply()).body).toEqual({ saveAt: true });
  expect((await apply()).body).toEqual({ duplicated: true });
  expect(await body('GET /v1/mypage/my-class-svenr-list')).toMatchObject([
    { classSvenrNm: '8학기 : 옐루옐루 메달', chldrnNm: '김하준', classNm: '옐루챔프 1단계', classDay: '월' },
    { classSvenrNm: '4학기 : 옐루옐루 상장' },
  ]);
  expect(await body('GET /v1/mypage/my-class-svenr-list', {}, 1004)).toEqual([]);
});
