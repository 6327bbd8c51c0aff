/*
 * Tests the calls of the member's own page: classes with their details and attendance, coupons,
 * and favourites. Requests go through `body`, which sends them as a member and fails the test at
 * once if the answer is not a success; the one refusal tested calls `ask` directly. Several tests
 * compare members, to prove that the token decides whose data is shown. The numbers rest on the
 * sample rows that `reset` restores.
 */
import type { ClassAttendanceRecord, MyClassDetailRecord } from '@/api/myClasses';

import { ask, tokenOf } from '../ask';
import type { CallName } from '../calls';
import { find } from '../data/helpers';
import { db, reset } from '../data/tables';

// Hearts and coupons are changed below, so each test needs fresh tables.
beforeEach(reset);

/**
 * The type parameter is a mere promise about the shape: the status is checked here, the fields are
 * not.
 */
const body = async <Body>(name: CallName, values: object = {}, mberNo = 1001) => {
  const answer = await ask(name, values, tokenOf(mberNo));
  expect(answer).toMatchObject({ status: 200 });
  return answer.body as Body;
};
/**
 * `total` is optional because not every list is expected to give it.
 */
type Page<Entry> = { list: Entry[]; isLastPage: boolean; total?: number };

describe('my classes', () => {
  // A page of 100 holds all classes of these members, so the lengths below count classes and not
  // page entries.
  const classes = async (query: object, mberNo?: number) =>
    (await body<Page<{ classNo: number }>>('GET /v1/mypage/my-class-list', { pageSize: '100', ...query }, mberNo)).list;

  test('are listed: all, only current and future ones, or by weekday and hour', async () => {
    const running = (await classes({ srchTy: 'ING' })).map(({ classNo }) => classNo);
    expect(running).toHaveLength(14);
    expect(running).toEqual(expect.arrayContaining([8101, 8201, 7012]));
    // 8106 has ended, as its state 종강 in the next test shows, so it must be missing here.
    expect(running).not.toEqual(expect.arrayContaining([8106]));
    // A blank weekday does not filter: all 24 classes come back, ended ones included.
    expect(await classes({ srchDay: '' })).toHaveLength(24);
    expect(await classes({ srchDay: '수', srchBeginTime: '10:00', srchEndTime: '11:00' })).toMatchObject([
      { classNo: 8102 },
    ]);
    expect(await classes({ srchTy: 'ING' }, 1002)).toEqual([]);
    expect(await classes({ srchTy: 'ING' }, 1009)).toHaveLength(25);
  });

  test('show the state of the fee, the review and the children', async () => {
    const found = await classes({});
    const of = (classNo: number) => found.find((record) => record.classNo === classNo);
    // The same class is among the unpaid ones in the tests of the home tab; both calls have to
    // agree about it.
    expect(of(8101)).toMatchObject({ progrsStts: 'NEEDPAY', review: false, tchaidNm: expect.any(String) });
    expect(of(8102)).toMatchObject({ progrsStts: 'REQTRN' });
    expect(of(8103)).toMatchObject({ progrsStts: 'TRN04' });
    expect(of(8105)).toMatchObject({ progrsStts: 'COMPTPAY', review: true });
    // Matching on `length` checks the number of children without listing them.
    expect(of(8106)).toMatchObject({ classSttusNm: '종강', chldrnList: { length: 3 } });
    expect(of(8107)).toMatchObject({ classSttusNm: '예약취소' });
    expect(of(8201)).toMatchObject({ schdulList: [{ classTme: 1 }, { classTme: 2 }] });
  });

  test('have details with their teachers, found by any of their ids', async () => {
    const detail = (query: object, mberNo?: number) =>
      body<MyClassDetailRecord>('GET /v1/mypage/my-class-detail', query, mberNo);
    // The ids are turned into numbers so that the comparison does not depend on whether the answer
    // has them as text.
    const teachers = async (query: object, mberNo?: number) =>
      (await detail(query, mberNo)).instrctrList?.map((teacher) => Number(teacher.instrctrNo));
    expect(await teachers({ chldrnNo: '501', classNo: '8102', classTy1: 'CL01', schdulNo: '81021' })).toEqual([
      206, 207,
    ]);
    // A class without teachers gives an empty list and is not an error.
    expect(await teachers({ resveId: '3012' }, 1004)).toEqual([]);
    expect(await teachers({ classNo: '8201' })).toEqual([201]);
    // The type alone names no class, so the request is refused.
    expect((await ask('GET /v1/mypage/my-class-detail', { classTy1: 'CL01' }, tokenOf(1001))).code).toBe(400);
  });

  test('have an attendance that does not count days off', async () => {
    const record = await body<ClassAttendanceRecord>('GET /v1/mypage/my-class-atend', {
      chldrnNo: '501',
      classNo: '7011',
    });
    expect(record).toMatchObject({ atendCnt: 3, progrsCnt: 4 });
    // The day off stands in the list but takes no week number: week 2 follows after it. Five days
    // thus count as four, of which three were attended.
    expect(record.atendList!.map((day) => (day.rstdeAt === 'Y' ? '휴무' : day.classWeek))).toEqual([
      1,
      '휴무',
      2,
      3,
      4,
    ]);
    // A class with no days yet gives zeros and an empty list, which the screen can show as it is.
    expect(await body('GET /v1/mypage/my-class-atend', { chldrnNo: '501', classNo: '7012' })).toEqual({
      atendCnt: 0,
      progrsCnt: 0,
      atendList: [],
    });
  });
});

test('the coupon list only has coupons that can still be used', async () => {
  const coupons = async (promtnTrgetCode: string, mberNo?: number) => {
    // The number 0 in the query is no member's: the results below differ between members although
    // it stays the same, so the token decides.
    const query = { mberNo: '0', pageSize: '10', pageNum: '1', promtnTrgetCode };
    const { list, total } = await body<Page<object>>('GET /v1/mypage/myCoupon-list', query, mberNo);
    return [list.length, total];
  };
  expect([await coupons(''), await coupons('PRD'), await coupons('EVENT')]).toEqual([
    [5, 5],
    [3, 3],
    [0, 0],
  ]);
  // 25 coupons at 10 a page: the list is cut, the total is not.
  expect(await coupons('PRD', 1009)).toEqual([10, 25]);
  // One coupon is spent and another has expired. Both were among the three for PRD, so one
  // remains.
  find(db.coupons, 'couponId', 'CP01')!.spentAt = 'Y';
  find(db.coupons, 'couponId', 'CP02')!.posblEndDt = '2020-01-01';
  expect(await coupons('PRD')).toEqual([1, 1]);
});

// Each row has the kind of heart, an id that is not yet a favourite, the call and key that list
// that kind, and the ids expected at the start.
test.each([
  ['P', 1009, 'GET /v1/mypage/myPickProduct-list', 'prductId', [1015, 1011, 1003]],
  ['B', 101, 'GET /v1/mypage/my-pick-place-list', 'bcncNo', [114, 113, 103]],
  ['T', 201, 'GET /v1/mypage/my-pick-instrctr-list', 'instrctrNo', [214, 202]],
  ['C', 7001, 'GET /v1/mypage/my-pick-class-list', 'classNo', [7012, 7006]],
] as const)('the favourites change with each heart: %s', async (pickTy, pickId, name, key, before) => {
  const ids = async () => (await body<Page<Record<string, number>>>(name)).list.map((entry) => entry[key]);
  const pick = (isPick: boolean) => body('POST /v1/certify/pick-save', { isPick, pickId, pickTy });
  expect(await ids()).toEqual(before);
  await pick(true);
  // A second heart for the same id must not add a second entry.
  await pick(true);
  // The new favourite comes first, so the lists run from the newest heart to the oldest.
  expect(await ids()).toEqual([pickId, ...before]);
  await pick(false);
  expect(await ids()).toEqual(before);
  // Member 1002 has none, which proves that the hearts of member 1001 stay with that member.
  expect(await body(name, {}, 1002)).toMatchObject({ list: [], isLastPage: true });
});
