import { sumOf } from '@/base/price';
import type { CouponSlots } from '@/navigation/routes';

/** What the chosen coupons take off together. */
export const couponSum = (coupons: CouponSlots | undefined) => sumOf(coupons, (coupon) => coupon?.dscntPc);
