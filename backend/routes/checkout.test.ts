import type { HomeDateAnswer } from '@/api/booking';
import type { ClassOrderRecord, ClassOrderSheetInfo } from '@/api/classes';
import type { ProductOrderRecord, ProductOrderSheetInfo } from '@/api/shop';

import { app } from '../app';
import { ask, tokenOf } from '../ask';
import type { CallName } from '../calls';
import { sheetTotals } from '../data/computed/sheets';
import { day, find, get, nth } from '../data/helpers';
import { db, reset } from '../data/tables';

beforeEach(reset);

type Sheet = ProductOrderSheetInfo | ClassOrderSheetInfo;
const ball = { prductId: 1001, optnId: 10011, orderQy: 1 };
const blocks = { prductId: 1002, optnId: 10021, orderQy: 2 };
const parent = () => tokenOf(1001);
const body = async <Body>(name: CallName, values: object, token = parent()) => {
  const answer = await ask(name, values, token);
  expect(answer).toMatchObject({ status: 200 });
  return answer.body as Body;
};
const member = (mberNo = 1001) => find(db.members, 'mberNo', mberNo)!;

const openProducts = (...items: object[]) => body<ProductOrderSheetInfo>('POST /v1/shop/orderSheet-info', items);
const openClasses = (...items: object[]) =>
  body<ClassOrderSheetInfo>('POST /v1/ylclass/order-sheet-droper-info', items);
const classItem = (classNo: number, chldrnNo = 501) => ({ classNo, chldrnNo, chldrnRemark: '', tchaidAt: 'N' });

const parcel = ({ tmprNo }: Sheet, prtnrId: string, more = {}) => ({
  tmprNo,
  prtnrId,
  orderNm: '김옐루',
  orderMbtlnum: '01011110001',
  recptNm: '할머니',
  recptMbtlnum: '01011110009',
  adres1: '서울 도봉구 방학로 1',
  adres2: '101호',
  zipNo: '01365',
  ...more,
});
const send = (sheet: Sheet, partners = ['100001', '200001'], more = {}) =>
  ask(
    'POST /v1/shop/deliveryAddress-save',
    partners.map((prtnrId) => parcel(sheet, prtnrId, more)),
    parent(),
  );
const chooseCoupons = ({ tmprNo }: Sheet, ...chosen: [tmprSn: number, couponId: string][]) =>
  ask(
    'POST /v1/shop/couponList-save',
    chosen.map(([tmprSn, couponId]) => ({ tmprNo, tmprSn, couponId, promtnId: '', dscntPc: 0 })),
    parent(),
  );

const kindOf = ({ orderId }: Sheet) => orderId[0];
const total = ({ tmprNo }: Sheet) => sheetTotals(find(db.orderSheets, 'tmprNo', tmprNo)!).rqestPc;
type Ids = { amt?: number; orderId?: string; token?: string };
const idsOf = (sheet: Sheet, { amt = total(sheet), orderId = sheet.orderId }: Ids) => ({
  tmprNo: sheet.tmprNo,
  orderId,
  orderTy: kindOf(sheet),
  amt,
});
/** Opens the payment page. Returns its status, or the address that it redirects to. */
async function openPage(sheet: Sheet, ids: Ids = {}) {
  const query = new URLSearchParams({ ...idsOf(sheet, ids), goodsName: '놀이공' } as never);
  const page = await app.request(`/api/page/smartroPayReq?${query}`, { headers: { Authorization: ids.token ?? '' } });
  return page.headers.get('Location') ?? page.status;
}
/** Opens the payment page and approves the payment. Returns the results of both. */
async function pay(sheet: Sheet, ids: Ids = {}) {
  const page = await openPage(sheet, ids);
  const request = { method: 'POST', body: JSON.stringify(idsOf(sheet, ids)) };
  return [page, (await app.request('/api/page/smartroPayAprv', request)).status];
}
const refused = ['http://localhost/api/page/smartroPayErr', 400];

describe('a product order', () => {
  test('prices its lines with surcharge, coupons and delivery', async () => {
    const sheet = await openProducts({ ...ball, optnId: 10012, orderQy: 2 }, blocks);
    expect(sheet.tmprProductList).toMatchObject([
      { slePc: 13_000, orderPc: 22_000, dscntPc: 4000, couponList: [{ dscntPc: 2200 }, { couponId: 'CP02' }, {}] },
      { slePc: 10_500, orderPc: 21_000, couponList: [{ couponId: 'CP01', dscntPc: 2100 }] },
    ]);
    await send(sheet);
    expect(total(sheet)).toBe(22_000 + 3000 + 21_000 + 2500);
    await send(sheet, undefined, { zipNo: '63309' });
    expect(total(sheet)).toBe(54_500);
    await chooseCoupons(sheet, [1, 'CP02'], [2, 'CP01']);
    expect(total(sheet)).toBe(54_500 - 3000 - 2100);
    await chooseCoupons(sheet);
    expect(total(sheet)).toBe(54_500);
  });

  test('updates stock, cart, coupon, total and history when paid; a cancellation undoes all but the coupon', async () => {
    const sheet = await openProducts(ball, blocks);
    await send(sheet);
    await chooseCoupons(sheet, [1, 'CP01']);
    const stock = () => [1001, 1002].map((id) => find(db.products, 'prductId', id)!.invntryQy);
    const cart = () => db.cart.filter((line) => line.mberNo === 1001).map((line) => line.basketNo);
    const coupon = () => find(db.coupons, 'couponId', 'CP01')!.spentAt;
    const amount = 10_000 + 3000 + 21_000 + 2500 - 1000;
    expect(await pay(sheet, { amt: amount, token: parent() })).toEqual([200, 200]);
    expect([stock(), cart(), coupon(), member().totPayment]).toEqual([
      [9, 1],
      [3, 4, 5, 6, 7, 8],
      'Y',
      85_000 + amount,
    ]);

    const { orderId } = sheet;
    const order = () => body<ProductOrderRecord>('GET /v1/mypage/myOrderProduct-one', { orderId });
    const paid = await order();
    expect(paid).toMatchObject({
      dlvyList: [
        {
          recptNm: '할머니',
          recptMbtlNum: '01011110009',
          productList: [{ prductId: 1001, orderSttsNm: '제품준비중' }],
        },
        { productList: [{ prductId: 1002, orderQy: 2, slePc: 10_500 }] },
      ],
      payList: [{ paySttsCode: '20', rqestPc: amount, totCouponPc: 1000, totDeliveryFee: 5500, totDscntPc: 2000 }],
    });
    const list = await body<{ list: object[] }>('GET /v1/mypage/myOrderProduct-list', { pageNum: 1, pageSize: 10 });
    expect(list.list[0]).toEqual(paid);

    const cancel = (more = {}, token = parent()) =>
      ask(
        'POST /v1/mypage/myOrder-cancl',
        {
          orderId,
          orderTy: 'P',
          canclCode: 'CC1',
          canclMssage: '단순 변심',
          canclPc: amount,
          payId: nth(paid.payList, 0).payId,
          ...more,
        },
        token,
      );
    for (const wrong of [{ canclPc: 1000 }, { canclCode: '' }, { canclMssage: '가'.repeat(201) }, { payId: 1 }]) {
      expect((await cancel(wrong)).code).toBe(400);
    }
    expect((await cancel({}, tokenOf(1004))).code).toBe(400);
    expect((await cancel()).body).toBe(true);
    expect((await cancel()).code).toBe(400);
    expect([stock(), coupon(), member().totPayment]).toEqual([[10, 3], 'Y', 85_000]);
    expect(await order()).toMatchObject({
      dlvyList: [{ productList: [{ orderSttsCode: '20' }] }, {}],
      payList: [{ paySttsCode: '20' }, { paySttsCode: '30', rqestPc: amount }],
    });
  });

  test('is charged once, however often it is approved', async () => {
    const sheet = await openProducts({ prductId: 1021, optnId: 10211, orderQy: 2 });
    await send(sheet, ['300001']);
    const amount = total(sheet);
    expect(await pay(sheet)).toEqual([200, 200]);
    expect((await pay(sheet, { amt: amount }))[1]).toBe(200);
    expect(member().totPayment).toBe(85_000 + amount);
    expect((await send(sheet, ['300001'])).code).toBe(400);
  });

  test('is refused with another amount, other ids, for another member, below 1,000 won, and once it is sold out', async () => {
    const before = JSON.stringify([db.orders, db.products, db.cart]);
    const sheet = await openProducts(ball);
    expect(await pay(sheet)).toEqual(refused); // no address yet
    await send(sheet, ['100001']);
    expect(await pay(sheet, { amt: total(sheet) - 1 })).toEqual(refused);
    expect(await pay(sheet, { orderId: 'P00001' })).toEqual(refused);
    expect([await openPage(sheet, { token: tokenOf(1004) }), await openPage(sheet)]).toEqual([refused[0], 200]);
    await chooseCoupons(sheet, [1, 'CP03']);
    expect([total(sheet), await pay(sheet)]).toEqual([0, refused]);
    const sticker = await openProducts({ prductId: 1020, optnId: 10201, orderQy: 1 });
    await send(sticker, ['400001']);
    expect([total(sticker), await pay(sticker)]).toEqual([500, refused]);
    expect(JSON.stringify([db.orders, db.products, db.cart])).toBe(before);

    await chooseCoupons(sheet);
    find(db.products, 'prductId', 1001)!.invntryQy = 0;
    expect(await pay(sheet)).toEqual(refused);
  });

  test('takes a coupon only where it fits', async () => {
    const sheet = await openProducts(ball, { ...ball, optnId: 10012 });
    const status = async (...chosen: [number, string][]) => (await chooseCoupons(sheet, ...chosen)).status;
    expect(await status([1, 'CP01'], [2, 'CP03'])).toBe(200);
    expect(await status([1, 'CP02'])).toBe(400); // from 30,000 won on
    expect(await status([1, 'CP04'])).toBe(400); // for classes
    expect(await status([1, 'CP101'])).toBe(400); // of another member
    expect(await status([1, 'CP01'], [2, 'CP01'])).toBe(400);
    expect(await status([1, 'CP01'], [1, 'CP03'])).toBe(400);
    expect(find(db.orderSheets, 'tmprNo', sheet.tmprNo)!.coupons).toHaveLength(2);
  });
});

describe('a class order', () => {
  test('enrols the child when paid, and frees the place when cancelled in time', async () => {
    const sheet = await openClasses(classItem(7001), classItem(7002, 502));
    expect(sheet).toMatchObject({
      prductTy: 'C',
      resveClassTy: 'A',
      tmprClassList: [
        { purchsPc: 100_000, chldrnNm: '김하준', couponList: [{ couponId: 'CP04' }] },
        { classKnd: 'CL05' },
      ],
      stplatList: [{ agreeManageNo: 51, essntlAt: 'Y' }, { agreeManageNo: 52 }],
    });
    await chooseCoupons(sheet, [2, 'CP04']);
    expect(await pay(sheet, { amt: 187_000 })).toEqual([200, 200]);
    const { orderId } = sheet;
    const order = () => body<ClassOrderRecord>('GET /v1/mypage/my-class-order-detail', { orderId });
    const paid = await order();
    expect(paid).toMatchObject({
      cancelPosblAt: 'Y',
      cancelFeeAt: 'N',
      classList: [{ classNo: 7001, resveSttusNm: '예약완료' }, { chldrnNm: '김서아' }],
      payList: [{ rqestPc: 187_000, promotionList: [{ promtnNm: '봄맞이 할인', dscntPc: 30_000 }] }],
    });
    const children = await body<{ chldrnNo: number; deleteAt: boolean }[]>('GET /v1/chldrn/list', {});
    expect(find(children, 'chldrnNo', 502)).toMatchObject({ deleteAt: false });
    expect(db.cart.filter((line) => line.mberNo === 1001).map((line) => line.basketNo)).toEqual([1, 2, 3, 4, 6, 7, 8]);

    const request = { orderId, orderTy: 'C', canclCode: 'CC2', canclMssage: '주문 실수', canclPc: 187_000 };
    await body('POST /v1/mypage/myOrder-cancl', { ...request, payId: nth(paid.payList, 0).payId });
    expect(await order()).toMatchObject({ cancelPosblAt: 'N', classList: [{ resveSttus: 'RE03' }, {}] });
    expect(member().totPayment).toBe(85_000);
  });

  test.each([
    ['C00001', 'Y', 'N', 160_000],
    ['C00002', 'Y', 'Y', 39_600],
    ['C00004', 'N', 'N', 0],
    ['C00005', 'N', 'N', 0],
    ['C00007', 'N', 'N', 0],
  ])('%s: can be cancelled %s, with the fee %s, for %d won', async (orderId, cancelPosblAt, cancelFeeAt, returned) => {
    const order = await body<ClassOrderRecord>('GET /v1/mypage/my-class-order-detail', { orderId });
    expect(order).toMatchObject({ cancelPosblAt, cancelFeeAt });
    const { payId, rqestPc: canclPc } = nth(order.payList, 0);
    const request = { orderId, orderTy: 'C', canclCode: 'CC1', canclMssage: '단순 변심', canclPc, payId };
    expect((await ask('POST /v1/mypage/myOrder-cancl', request, parent())).status).toBe(returned ? 200 : 400);
    expect(
      db.payments.find((payment) => payment.orderId === orderId && payment.paySttsCode === '30')?.rqestPc ?? 0,
    ).toBe(returned);
  });

  test('at home creates weekly lessons at the chosen address', async () => {
    const wish = {
      adresNo: 2,
      adres2: '3층',
      instrctrNo: 201,
      chldrnNos: [501, 502],
      resveCnt: 4,
      resveBeginDe: day(5),
      resveTime: '14',
    };
    const open = (more: object) => ask('POST /v1/ylclass/order-sheet-home-info', { ...wish, ...more }, parent());
    for (const wrong of [
      { adresNo: 4 },
      { adresNo: 1 },
      { chldrnNos: [511] },
      { chldrnNos: [] },
      { resveCnt: 3 },
      { resveTime: '11' },
      { resveBeginDe: day(0) },
    ]) {
      expect((await open(wrong)).code).toBe(400);
    }
    const sheet = (await open({})).body as ClassOrderSheetInfo;
    expect(sheet.tmprClassList).toMatchObject([
      {
        classKnd: 'CL04',
        instrctrNcnm: '콩콩쌤',
        purchsPc: 264_000,
        fullAdres: '서울 관악구 신림로 10 3층',
        schdulList: { length: 4, 3: { classTme: 4, classBeginDe: day(26), beginTime: '14:00' } },
        couponList: [{ couponId: 'CP05' }],
      },
    ]);
    const late = (await open({})).body as ClassOrderSheetInfo;
    expect(await pay(sheet)).toEqual([200, 200]);

    // The hour can't be booked any more: not in the calendar, not with a new order sheet, and not with an open one.
    const hours = async (homeAreaCode = '1162010200') => {
      const { ylHomeDtList } = await body<HomeDateAnswer>('GET /v1/ylhome/home-resve-dt', {
        homeAreaCode,
        instrctrNo: '201',
      });
      return ylHomeDtList?.[0]?.ylHomeResvePosblDtList?.find((one) => one.ylHomeResveDt === day(5))?.ylHomeResveTime;
    };
    expect(await hours()).toEqual([9, 10, 11]);
    expect(await open({ resveCnt: 1, resveBeginDe: day(12) })).toMatchObject({ message: '이미 예약된 시간입니다.' });
    expect(await pay(late)).toEqual(refused);

    expect(await body('GET /v1/mypage/my-class-order-detail', { orderId: sheet.orderId })).toMatchObject({
      classList: [
        { slePc: 264_000, fullAdres: '서울 관악구 신림로 10 3층', schdulList: { length: 4 }, resveClassTy: 'C' },
      ],
    });
  });

  test('at home is never full: teachers and days share the class of an hour', async () => {
    const order = { adresNo: 2, instrctrNo: 201, chldrnNos: [501], resveCnt: 1, resveBeginDe: day(5), resveTime: '14' };
    const sheet = await body<ClassOrderSheetInfo>('POST /v1/ylclass/order-sheet-home-info', order);
    const { classNo } = nth(sheet.tmprClassList, 0);
    const elsewhere = { ...nth(db.enrolments, 0), classNo, schdulNo: 0, resveSttus: 'RE01' } as const;
    db.enrolments.push(...Array(get(db.classes, 'classNo', classNo).fixNo).fill(elsewhere));
    expect(await exists(classNo)).toEqual({ flag: true });
    expect(await pay(sheet)).toEqual([200, 200]);
  });

  const exists = (classNo: number) => body('POST /v1/ylclass/order-sheet-class-exist', [{ classNo }]);
  const put = () => ask('POST /v1/certify/basket-save', [{ ...classItem(7001), prductTy: 'C' }], parent());
  const cart = () => body('GET /v1/certify/basket-list', { prductTy: 'C', ctgryId: '정규' });
  const refusalOf = async (...items: object[]) =>
    (await ask('POST /v1/ylclass/order-sheet-droper-info', items, parent())).message;

  test('is refused when the class has filled up meanwhile, in the cart and on an open order sheet', async () => {
    expect(await exists(7007)).toEqual({ flag: false, msg: '정원이 마감된 수업입니다.' });
    expect(await exists(7008)).toEqual({ flag: false });
    const siblings = [classItem(7001), classItem(7001, 502)];
    const sheet = await openClasses(...siblings);
    const detail = () => body('GET /v1/ylsearch/droper-class-detail', { bcncNo: '102', classNo: '7001' });
    expect(await exists(7001)).toEqual({ flag: true });

    get(db.classes, 'classNo', 7001).fixNo = 1;
    expect(await exists(7001)).toEqual({ flag: false, msg: '정원이 1명 남은 수업입니다.' });
    expect(await refusalOf(classItem(7002), ...siblings)).toBe('아기체육 월요반\n정원이 1명 남은 수업입니다.');
    expect(await pay(sheet)).toEqual(refused);
    expect(await detail()).toMatchObject({ resveAt: 'Y', btnText: '', classMberOverAt: 'N' });
    expect(await cart()).toMatchObject({ posblClassList: [{ classNo: 7002 }, { classNo: 7001 }] });

    expect(await pay(await openClasses(classItem(7001, 503)))).toEqual([200, 200]);
    expect(await refusalOf(classItem(7001))).toBe('아기체육 월요반\n정원이 마감된 수업입니다.');
    expect(await put()).toMatchObject({ code: 400, message: '정원이 마감된 수업입니다.' });
    expect(await detail()).toMatchObject({ resveAt: 'N', btnText: '접수마감', classMberOverAt: 'Y' });
    expect(await cart()).toMatchObject({
      posblClassList: [{ classNo: 7002 }],
      imprtyClassList: [{ classNo: 7003 }, { classNo: 7001 }],
    });
  });

  test('books a class once for each child, and can add a brother or sister', async () => {
    const [sheet, second] = [await openClasses(classItem(7001)), await openClasses(classItem(7001))];
    expect((await put()).status).toBe(200); // the cart then has the class twice, but only one of them is ordered
    expect(await refusalOf(classItem(7001), classItem(7001))).toMatch(/두 번 예약할 수 없습니다/);
    expect(await pay(sheet)).toEqual([200, 200]);
    expect(await exists(7001)).toEqual({ flag: false, msg: '이미 등록된 수업입니다.' });
    expect(await put()).toMatchObject({ code: 400, message: '이미 등록된 수업입니다.' });
    expect(await cart()).toMatchObject({
      posblClassList: [{ classNo: 7002 }],
      imprtyClassList: [{ classNo: 7001 }, { classNo: 7003 }],
    });
    expect(await refusalOf(classItem(7002), classItem(7001))).toBe('아기체육 월요반\n이미 등록된 수업입니다.');
    expect(await pay(second)).toEqual(refused);

    const sibling = await openClasses(classItem(7001, 502));
    expect(await exists(7001)).toEqual({ flag: true });
    expect(await pay(sibling)).toEqual([200, 200]);
    expect(await exists(7001)).toEqual({ flag: true }); // the payment refuses a paid sheet itself

    get(db.enrolments, 'orderId', sheet.orderId).resveSttus = 'RE03';
    expect(await pay(second)).toEqual([200, 200]);
  });
});

describe('a teaching-aid fee', () => {
  const fee = (classNo: number, chldrnNo = 501) => ({
    ...classItem(classNo, chldrnNo),
    tchaidAt: 'Y',
    schdulNo: classNo * 10 + 1,
  });

  test('changes its row from unpaid to paid', async () => {
    const sheet = await openClasses(fee(8101));
    expect(sheet).toMatchObject({ orderId: 'T3001', tmprClassList: [{ purchsPc: 35_000 }] });
    expect(sheet.prductTy).toBeUndefined();
    const second = await openClasses(fee(8101));
    const rows = db.fees.length;
    expect(await pay(sheet)).toEqual([200, 200]);
    expect(find(db.fees, 'resveId', 3001)).toMatchObject({ resveSttus: 'RE01', cancelPosblAt: 'Y' });
    expect([db.fees.length, member().totPayment]).toEqual([rows, 120_000]);
    expect(await pay(second)).toEqual(refused);
  });

  test.each([
    ['paid already', fee(8105)],
    ['of an ended class', fee(8106)],
    ['of a cancelled class', fee(8107)],
    ['of a class without one', fee(7011)],
    ["of another member's child", fee(8105, 512)],
  ])('%s is refused', async (_, item) => {
    expect((await ask('POST /v1/ylclass/order-sheet-droper-info', [item], parent())).code).toBe(400);
  });

  test('below 1,000 won is only refused at the payment', async () => {
    expect(await pay(await openClasses(fee(8108)))).toEqual([200, 200]);
    expect(await pay(await openClasses(fee(8109)))).toEqual(refused);
  });
});

test('the payment page escapes texts from outside, and uses absolute addresses', async () => {
  const sheet = await openClasses(classItem(7001));
  const { tmprNo, orderId } = sheet;
  const query = new URLSearchParams({ tmprNo, orderId, orderTy: 'C', amt: 100_000, goodsName: '<img src=x>' } as never);
  const page = await app.request(`http://10.0.0.2:4000/api/page/smartroPayReq?${query}`);
  const html = await page.text();
  expect(html).not.toContain('<img');
  expect(html).toContain('"http://10.0.0.2:4000/api/page/smartroPayStp"');
  expect(page.headers.get('Content-Security-Policy')).toContain('http://10.0.0.2:*');
});

test('order histories have the orders of the requested days, and no other member can read an order', async () => {
  const found = async (name: CallName, startDt: string, endDt: string) =>
    (await body<{ list: { orderId: string }[] }>(name, { startDt, endDt, pageNum: 1, pageSize: 10 })).list.map(
      (order) => order.orderId,
    );
  const on = (days: number) => day(days).replace(/(....)(..)(..)/, '$1-$2-$3');
  expect(await found('GET /v1/mypage/myOrderProduct-list', on(-7), on(-3))).toEqual(['P00003', 'P00002'].reverse());
  expect(await found('GET /v1/mypage/my-class-order-list', on(-4), on(-1))).toEqual(
    ['C00003', 'C00002', 'C00001'].reverse(),
  );
  for (const [name, orderId] of [
    ['GET /v1/mypage/myOrderProduct-one', 'P00001'],
    ['GET /v1/mypage/my-class-order-detail', 'C00001'],
  ] as const) {
    expect((await ask(name, { orderId }, tokenOf(1004))).code).toBe(400);
  }
});

test('delivery fees depend on the amount and the address; every partner has an entry', async () => {
  const products = [
    { prductId: 1009, orderQy: 1, purchsPc: 29_900 },
    { prductId: 1001, orderQy: 1, purchsPc: 10_000 },
    { prductId: 1021, orderQy: 1, purchsPc: 5000 },
  ];
  const fees = (more = {}) =>
    body('POST /v1/shop/permitDeliveryFee-list', { deliveryProductList: products, ...more }, '');
  expect(await fees()).toMatchObject({
    totDeliveryFee: 2000,
    totAddDeliveryFee: 0,
    deliveryList: [{ prtnrId: '100001', deliveryFee: 0 }, { deliveryFee: 2000 }],
  });
  expect(await fees({ zipNo: '63309' })).toMatchObject({ totAddDeliveryFee: 6000 });
});
