import type { DeliveryFees, ProductOrderLine } from '@/api/shop';
import type { CouponSlots } from '@/navigation/routes';

/** Adds up one number per entry; one that is missing counts 0. */
export const sumOf = <Entry>(entries: readonly Entry[] | undefined, number: (entry: Entry) => number | undefined) =>
  (entries ?? []).reduce((sum, entry) => sum + (number(entry) ?? 0), 0);

/** What the chosen coupons take off together. */
export const couponSum = (coupons: CouponSlots | undefined) => sumOf(coupons, (coupon) => coupon?.dscntPc);

/** The amounts of a product order; discounts are negative. */
export function productTotals(lines: ProductOrderLine[], coupons?: CouponSlots, fees?: DeliveryFees) {
  const totalCouponDiscountPrice = 0 - couponSum(coupons);
  const deliveryFee = (fees?.totDeliveryFee ?? 0) + (fees?.totAddDeliveryFee ?? 0);
  const purchase = sumOf(lines, (line) => line.orderPc);
  return {
    totalOriginalPrice: sumOf(lines, (line) => (line.slePc ?? 0) * (line.orderQy ?? 0)),
    totalDiscountPrice: 0 - sumOf(lines, (line) => line.dscntPc),
    totalCouponDiscountPrice,
    deliveryFee,
    totalPrice: Math.max(0, purchase + deliveryFee + totalCouponDiscountPrice),
  };
}
