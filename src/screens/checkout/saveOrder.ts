import {
  setShopOrderRegisterCouponInfo,
  setShopOrderRegisterInfo,
  type ApplicantRequest,
  type CouponRequest,
  type DeliveryRequest,
} from '@/api/shop';
import type { CouponSlots } from '@/navigation/routes';

/** Stores who orders, where it goes and the chosen coupons; fails when the server refuses one of the two. */
export async function saveOrder(requests: DeliveryRequest[] | ApplicantRequest[], coupons: CouponSlots = []) {
  const chosen = coupons.flatMap((coupon): CouponRequest[] => {
    if (!coupon) return [];
    const { tmprNo, tmprSn, dscntPc, promtnId, couponId } = coupon;
    return [{ tmprNo, tmprSn, dscntPc, promtnId, couponId }];
  });
  // Both have to end: one left under way could overwrite what the next attempt stores.
  const outcomes = await Promise.allSettled([
    setShopOrderRegisterInfo(requests),
    setShopOrderRegisterCouponInfo(chosen),
  ]);
  for (const outcome of outcomes) {
    if (outcome.status === 'rejected') throw outcome.reason;
    if (outcome.value === false) throw new Error('refused');
  }
}
