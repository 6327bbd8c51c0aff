import { sumOf } from '@/base/price';
import type { CouponSlots } from '@/navigation/routes';

/** The total discount of the chosen coupons. */
export const couponSum = (coupons: CouponSlots | undefined) => sumOf(coupons, (coupon) => coupon?.dscntPc);
