/*
 * Tests the shop and the cart through `ask`: finding and sorting products, the details that depend
 * on the member, and the rules for cart lines. Visitors are played by an empty token, members by
 * `tokenOf`. The cart tests share one member and compare the cart before and after a request,
 * often to prove that a refused one changed nothing. Counts and prices rest on the sample rows
 * that `reset` restores.
 */
import type { ClassCart, ProductCart } from '@/api/shop';

import { ask, tokenOf } from '../ask';
import { find } from '../data/helpers';
import { db, reset } from '../data/tables';

// The cart tests add, change and delete rows, and the counts below hold just for fresh tables.
beforeEach(reset);

/**
 * The query is spread last, so a test can replace the page size.
 */
const list = async (query: object, token = '') =>
  (await ask('GET /v1/shop/permitProduct-list', { pageNum: '1', pageSize: '20', ...query }, token)).body as {
    list: { prductId: number; purchsPc: number; isPick: boolean }[];
    total: number;
    isLastPage: boolean;
  };

test.each([
  ['no filter, without hidden ones', {}, 22],
  ['a category', { ctgryId1: 'C2' }, 1],
  ['an empty category', { ctgryId1: 'C3' }, 0],
  ['a subcategory', { ctgryId1: 'C1', ctgryId2: 'C12' }, 12],
  ['a word', { srchwrd: '블록' }, 7],
  ['a word that finds nothing', { srchwrd: '요술봉' }, 0],
])('products are found by %s', async (_, query, total) => {
  // `total` counts everything found, not the entries of the page: 22 products are more than the 20
  // that a page holds here.
  expect((await list(query)).total).toBe(total);
});

test('products are sorted as requested, and show only the hearts of the member', async () => {
  const prices = async (ordrTy: string) => (await list({ ordrTy, pageSize: '100' })).list.map((card) => card.purchsPc);
  const cheapest = await prices('lowPc');
  // Compares with a sorted copy, so the test holds for any prices, as long as their order is
  // right.
  expect(cheapest).toEqual([...cheapest].sort((one, other) => one - other));
  expect((await prices('highPc'))[0]).toBe(29_900);
  // The large page brings all products at once, so no heart can hide on a second page.
  const hearts = async (token?: string) =>
    (await list({ pageSize: '100' }, token)).list.filter((card) => card.isPick).map((card) => card.prductId);
  expect(await hearts(tokenOf(1001))).toEqual([1003, 1011, 1015]);
  expect(await hearts()).toEqual([]);
});

test('a product has the grade of the member, its reviews, and whether the member has already reviewed it', async () => {
  const product = (token = '') => ask('GET /v1/shop/permitProduct-one', { prductId: '1001' }, token);
  expect((await product(tokenOf(1001))).body).toMatchObject({ dlvyFee: 3000, applcGradCode: 'AP03', purchsPc: 10_000 });
  // A visitor has no grade, so the field must be absent, not blank.
  expect((await product()).body).not.toHaveProperty('applcGradCode');
  expect((await ask('GET /v1/shop/permitProduct-one', { prductId: '1032' })).code).toBe(400);
  // 12 reviews at 5 a page leave 2 for page 3, which is therefore the last.
  expect(
    (await ask('GET /v1/shop/permitProductReview-list', { prductId: '1001', pageNum: '3', pageSize: '5' })).body,
  ).toMatchObject({ totReviewCnt: 12, avgReviewScore: 9, pagelist: { list: { length: 2 }, isLastPage: true } });
  const check = async (prductId: number) =>
    (await ask('POST /v1/shop/productReview-dupCheck', { prductId }, tokenOf(1001))).body;
  // Three cases: a review that is shown gives the flag and the message, one that is not shown
  // gives the flag with a blank message, and no review gives neither.
  expect(await check(1001)).toEqual({ flag: true, message: '이미 리뷰를 작성한 상품입니다.' });
  expect(await check(1003)).toEqual({ flag: true, message: '' });
  expect(await check(1002)).toEqual({ flag: false, message: '' });
});

describe('the cart', () => {
  const token = () => tokenOf(1001);
  const products = async () =>
    (await ask('GET /v1/certify/basket-list', { prductTy: 'P' }, token())).body as ProductCart;
  // Leaves `ctgryId` out when no category is asked for, instead of sending it blank.
  const classes = async (ctgryId?: string) =>
    (await ask('GET /v1/certify/basket-list', { prductTy: 'C', ...(ctgryId && { ctgryId }) }, token()))
      .body as ClassCart;
  const save = (...lines: object[]) => ask('POST /v1/certify/basket-save', lines, token());
  // The line that the other cases vary by one or two fields.
  const ball = { prductTy: 'P', prductId: 1001, optnId: 10011, orderQy: 1 };

  test('separates what can be ordered from what can not', async () => {
    // The four products are the three for sale and the one that is stopped.
    expect(await products()).toMatchObject({
      prductCnt: 4,
      classCnt: 4,
      salePrductList: [{ prductId: 1021 }, { prductId: 1002, purchsPc: 20_000, slePc: 10_000 }, { dscntPc: 2000 }],
      stopPrductList: [{ prductId: 1004 }],
    });
    expect((await ask('GET /v1/certify/basket-category-list', {}, token())).body).toMatchObject([
      { codeNm: '정규', classCnt: 3 },
      { codeNm: '특강', classCnt: 1 },
    ]);
    // Without a category the call gives the count but no lists. With 정규, the two possible classes
    // and the impossible one add up to the 3 counted above.
    expect(await classes()).toMatchObject({ classCnt: 4, posblClassList: [], imprtyClassList: [] });
    expect(await classes('정규')).toMatchObject({
      posblClassList: [{ classNo: 7002, chldrnRemark: '땅콩 알레르기', chldrnNm: '김하준' }, { purchsPc: 100_000 }],
      imprtyClassList: [{ classNo: 7003 }],
    });
  });

  test('increases an existing line, adds new ones, and saves all lines of a request or none', async () => {
    expect((await save(ball, { ...ball, optnId: 10012 })).status).toBe(200);
    // The first line raises the quantity of one already in the cart, the second has another option
    // and becomes a line of its own: three lines grow to four, not five.
    expect((await products()).salePrductList.map(({ orderQy }) => orderQy)).toEqual([1, 1, 2, 2]);
    // The text holds the whole table, so the comparison after the loop notices any changed
    // quantity as well as an added line.
    const before = JSON.stringify(db.cart);
    for (const wrong of [
      { ...ball, orderQy: 2 },
      { ...ball, optnId: 10013 },
      { ...ball, prductId: 1004, optnId: 10041 },
      { ...ball, prductId: 1002, optnId: 10021, orderQy: 2 },
      { ...ball, orderQy: 0.5 },
      { prductTy: 'C', classNo: 7001, chldrnNo: 511, chldrnRemark: '' },
      { prductTy: 'C', classNo: 8101, chldrnNo: 501, chldrnRemark: '' },
    ]) {
      // A valid line goes first each time. If lines were saved one by one, it would stay in the
      // cart although the second is refused. The pattern asks for at least one Korean syllable, so
      // the refusal carries a message that a member can read.
      expect(await save({ ...ball, prductId: 1021, optnId: 10211 }, wrong)).toMatchObject({
        code: 400,
        message: expect.stringMatching(/[가-힣]/),
      });
    }
    expect(JSON.stringify(db.cart)).toBe(before);
    await save({ prductTy: 'C', classNo: 7001, chldrnNo: 501, chldrnRemark: '' });
    expect((await classes()).classCnt).toBe(5);
  });

  test('changes quantities within their limits', async () => {
    const change = async (orderQy: number) =>
      (await ask('POST /v1/certify/basket-upd', { basketNo: 2, orderQy }, token())).status;
    // 3 is accepted, while 4 and 1 are refused, so this line has a lower limit as well as an upper
    // one.
    expect([await change(3), await change(4), await change(1)]).toEqual([200, 400, 400]);
    // The line stands at 3 by now. Lowering it to 2 must work even though the stock has dropped to
    // 1.
    find(db.products, 'prductId', 1002)!.invntryQy = 1;
    expect(await change(2)).toBe(200);
    await ask('POST /v1/certify/basket-del', [{ basketNo: 2 }, { basketNo: 2 }, { basketNo: 1001 }], token());
    expect((await products()).prductCnt).toBe(3);
    expect(db.cart.filter((line) => line.mberNo === 1009)).toHaveLength(1000);
  });
});
