import type { ClassOrderSheetLine } from '@/api/classes';
import type { PromotionRecord } from '@/api/types';
import type { CouponSlots } from '@/navigation/routes';

import { couponSum, sumOf } from './productTotals';

/** What each promotion takes off, in the order of the classes: its first class counts with the promotion's amount. */
export function promotionsOf(lines: readonly Pick<ClassOrderSheetLine, 'promotion' | 'dscntPc'>[]) {
  const found: PromotionRecord[] = [];
  for (const { promotion, dscntPc } of lines) {
    if (!promotion?.promtnNm) continue;
    const same = found.find(({ promtnNm }) => promtnNm === promotion.promtnNm);
    if (same) same.dscntPc += dscntPc ?? 0;
    else found.push({ ...promotion, dscntPc: promotion.dscntPc ?? 0 });
  }
  return found;
}

/** The amounts of a class order; discounts are negative, those of the promotions aside. */
export function classTotals(lines: ClassOrderSheetLine[], coupons?: CouponSlots) {
  const totalCouponDiscountPrice = 0 - couponSum(coupons);
  return {
    totalOriginalPrice: sumOf(lines, (line) => line.slePc),
    totalDiscountPrice: 0 - sumOf(lines, (line) => line.dscntPc),
    totalCouponDiscountPrice,
    totalPrice: Math.max(0, sumOf(lines, (line) => line.purchsPc) + totalCouponDiscountPrice),
    discountList: promotionsOf(lines),
  };
}
