import type { DeliveryFees, ProductOrderLine } from '@/api/shop';
import { sumOf } from '@/base/price';
import { couponSum } from '@/components/orders/couponSum';
import type { CouponSlots } from '@/navigation/routes';

/** The amounts of a product order; discounts are negative. */
export function productTotals(lines: ProductOrderLine[], coupons?: CouponSlots, fees?: DeliveryFees) {
  const totalCouponDiscountPrice = 0 - couponSum(coupons);
  const deliveryFee = fees && fees.totDeliveryFee + fees.totAddDeliveryFee;
  const purchase = sumOf(lines, (line) => line.orderPc);
  return {
    totalOriginalPrice: sumOf(lines, (line) => line.slePc * line.orderQy),
    totalDiscountPrice: 0 - sumOf(lines, (line) => line.dscntPc),
    totalCouponDiscountPrice,
    deliveryFee,
    totalPrice: Math.max(0, purchase + (deliveryFee ?? 0) + totalCouponDiscountPrice),
  };
}
