import '@/base/extensions';

import type { ClassOrderSheetInfo } from '@/api/classes';
import type { DeliveryFees, ProductOrderLine, ProductOrderSheetInfo } from '@/api/shop';
import type { CouponSlots } from '@/navigation/routes';

import { goodsName } from './goodsName';
import { productTotals } from './productTotals';
import { purchaseEvent } from './purchaseEvent';

const line = (slePc: number, orderQy: number, dscntPc = 0) =>
  ({ slePc, orderQy, dscntPc, orderPc: slePc * orderQy - dscntPc }) as ProductOrderLine;
const coupon = (dscntPc: number) => ({ dscntPc }) as CouponSlots[number];
const fees = { totDeliveryFee: 3000, totAddDeliveryFee: 6000 } as DeliveryFees;

test.each([
  ['nothing reported yet', [line(5000, 3, 1500)], undefined, undefined, [15000, -1500, 0, 0, 13500]],
  [
    'everything',
    [line(5000, 3, 1500), line(1000, 1)],
    [coupon(2000), null, coupon(1000)],
    fees,
    [16000, -1500, -3000, 9000, 20500],
  ],
  ['coupons beyond the price', [line(500, 1)], [coupon(20000)], undefined, [500, 0, -20000, 0, 0]],
  ['lines without numbers', [{} as ProductOrderLine], [undefined], {} as DeliveryFees, [0, 0, 0, 0, 0]],
])('amounts of an order: %s', (_, lines, coupons, answer, expected) => {
  const totals = productTotals(lines, coupons, answer);
  expect([
    totals.totalOriginalPrice,
    totals.totalDiscountPrice,
    totals.totalCouponDiscountPrice,
    totals.deliveryFee,
    totals.totalPrice,
  ]).toEqual(expected); // equal also means that no 0 is a -0
});

test('goods are named by the first one', () => {
  expect([goodsName(['공']), goodsName(['공', '블록', '책'])]).toEqual(['공', '공 외 2건']);
});

test('analytics learns what a piece cost after its discount', () => {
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
  expect(purchaseEvent({ prductTy: 'P' } as ProductOrderSheetInfo)).toBeUndefined();
  expect(purchaseEvent(undefined)).toBeUndefined();
});
