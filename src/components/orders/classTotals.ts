import type { PromotionRecord } from '@/api/types';
import { sumOf } from '@/base/price';
import type { CouponSlots } from '@/navigation/routes';

import { couponSum } from './couponSum';

/** A class in the cart or on an order sheet. */
type PricedClass = { slePc: number; dscntPc: number; purchsPc?: number; promotion?: Partial<PromotionRecord> };

/** The discount of each promotion: the promotion's own amount for its first class, plus those of its other classes. */
function promotionsOf(lines: readonly PricedClass[]) {
  const found: PromotionRecord[] = [];
  for (const { promotion: { promtnNm, dscntPc: ownDiscount = 0 } = {}, dscntPc } of lines) {
    if (!promtnNm) continue;
    const same = found.find((promotion) => promotion.promtnNm === promtnNm);
    if (same) same.dscntPc += dscntPc;
    else found.push({ promtnNm, dscntPc: ownDiscount });
  }
  return found;
}

/** The totals of several classes. All discounts are negative, except those in `discountList`. */
export function classTotals(lines: readonly PricedClass[], coupons?: CouponSlots) {
  const totalCouponDiscountPrice = 0 - couponSum(coupons);
  return {
    totalOriginalPrice: sumOf(lines, (line) => line.slePc),
    totalDiscountPrice: 0 - sumOf(lines, (line) => line.dscntPc),
    totalCouponDiscountPrice,
    totalPrice: Math.max(0, sumOf(lines, (line) => line.purchsPc) + totalCouponDiscountPrice),
    discountList: promotionsOf(lines),
  };
}
