import '@/base/extensions';

import type { ClassOrderSheetInfo, ClassOrderSheetLine } from '@/api/classes';
import type { DeliveryFees, ProductOrderLine, ProductOrderSheetInfo } from '@/api/shop';
import { classTotals } from '@/components/orders/classTotals';
import type { CouponSlots } from '@/navigation/routes';

import { goodsName } from './goodsName';
import { productTotals } from './productTotals';
import { purchaseEvent } from './purchaseEvent';

const line = (slePc: number, orderQy: number, dscntPc = 0) =>
  ({ slePc, orderQy, dscntPc, orderPc: slePc * orderQy - dscntPc }) as ProductOrderLine;
const coupon = (dscntPc: number) => ({ dscntPc }) as CouponSlots[number];
const fees = { totDeliveryFee: 3000, totAddDeliveryFee: 6000 } as DeliveryFees;

test.each([
  ['no coupons or fees yet', [line(5000, 3, 1500)], undefined, undefined, [15000, -1500, 0, undefined, 13500]],
  [
    'everything',
    [line(5000, 3, 1500), line(1000, 1)],
    [coupon(2000), null, coupon(1000)],
    fees,
    [16000, -1500, -3000, 9000, 20500],
  ],
  ['coupons beyond the price', [line(500, 1)], [coupon(20000)], undefined, [500, 0, -20000, undefined, 0]],
])('amounts of an order: %s', (_, lines, coupons, answer, expected) => {
  const totals = productTotals(lines, coupons, answer);
  expect([
    totals.totalOriginalPrice,
    totals.totalDiscountPrice,
    totals.totalCouponDiscountPrice,
    totals.deliveryFee,
    totals.totalPrice,
  ]).toEqual(expected); // `toEqual` also tells 0 from -0
});

test('class amounts: promotions with the same name add up, and coupons never make the total negative', () => {
  const booked = (slePc: number, dscntPc: number, promtnNm?: string, own = dscntPc) =>
    ({
      slePc,
      dscntPc,
      purchsPc: slePc - dscntPc,
      ...(promtnNm !== undefined && { promotion: { promtnNm, dscntPc: own } }),
    }) as ClassOrderSheetLine;
  const lines = [booked(120_000, 20_000, '봄맞이', 5000), booked(50_000, 3000, '봄맞이', 9999), booked(10_000, 500)];
  const totals = classTotals([...lines, booked(1000, 0, ''), booked(7000, 700, '형제')], [coupon(3000), null]);
  expect(totals).toEqual({
    totalOriginalPrice: 188_000,
    totalDiscountPrice: -24_200,
    totalCouponDiscountPrice: -3000,
    totalPrice: 160_800,
    discountList: [
      { promtnNm: '봄맞이', dscntPc: 8000 },
      { promtnNm: '형제', dscntPc: 700 },
    ],
  });
  expect(lines[0]!.promotion?.dscntPc).toBe(5000);
  expect(classTotals([booked(1000, 0)], [coupon(20_000)]).totalPrice).toBe(0);
});

test('an order is named after its first item', () => {
  expect([goodsName(['공']), goodsName(['공', '블록', '책'])]).toEqual(['공', '공 외 2건']);
});

test('analytics gets the price of a single piece after its discount', () => {
  const products = {
    prductTy: 'P',
    tmprProductList: [
      { ...line(5000, 3, 1500), prductId: 7, prductNm: '공', optnNm: '빨강' },
      { ...line(1000, 0, 100), prductId: 8, prductNm: '책', optnNm: '' },
    ],
  } as ProductOrderSheetInfo;
  expect(purchaseEvent(products)).toMatchObject({
    currency: 'KRW',
    value: 13500 + 900,
    items: [
      { item_id: '7', item_name: '공 (옐루몰)', item_variant: '공 빨강', quantity: 3, price: 4500 },
      { item_id: '8', quantity: 1, price: 900 },
    ],
  });
  const fee = {
    tmprClassList: [{ classNo: 3, classNm: '놀이', bcncNm: '신림', purchsPc: 35000 }],
  } as ClassOrderSheetInfo;
  expect(purchaseEvent(fee)).toMatchObject({ value: 35000, items: [{ item_name: '신림 (교구비)' }] });
  expect(purchaseEvent({ ...fee, prductTy: 'C' })).toMatchObject({ items: [{ item_name: '신림 (직영센터)' }] });
  expect(purchaseEvent({ prductTy: 'P' })).toBeUndefined();
  expect(purchaseEvent(undefined)).toBeUndefined();
});
