import {
  setShopOrderRegisterCouponInfo,
  setShopOrderRegisterInfo,
  type ApplicantRequest,
  type CouponRequest,
  type DeliveryRequest,
} from '@/api/shop';
import type { CouponSlots } from '@/navigation/routes';

/** Saves the contact and delivery details and the chosen coupons; fails if the service refuses either request. */
export async function saveOrder(requests: DeliveryRequest[] | ApplicantRequest[], coupons: CouponSlots = []) {
  const chosen = coupons.flatMap((coupon): CouponRequest[] => {
    if (!coupon) return [];
    const { tmprNo, tmprSn, dscntPc, promtnId, couponId } = coupon;
    return [{ tmprNo, tmprSn, dscntPc, promtnId, couponId }];
  });
  // Waits for both, even if one fails: a pending request could overwrite what the next attempt saves.
  const outcomes = await Promise.allSettled([
    setShopOrderRegisterInfo(requests),
    setShopOrderRegisterCouponInfo(chosen),
  ]);
  for (const outcome of outcomes) {
    if (outcome.status === 'rejected') throw outcome.reason;
    if (outcome.value === false) throw new Error('refused');
  }
}
