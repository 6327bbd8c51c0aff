import type { EventName } from '@/base/eventBus';
import type { CouponSlots, OrderSheetInfo } from '@/navigation/routes';

/** A paid order: the id that the payment page reported, if any, and the order sheet that was paid for. */
export const ShopPaymentFinishEvent: EventName<[orderId: string | undefined, paid: OrderSheetInfo]> =
  'ShopPaymentFinishEvent';

/** The coupons chosen for the lines of a product order. */
export const ShopOrderSheetCouponConfirm: EventName<[CouponSlots]> = 'ShopOrderSheetCouponConfirm';

/** The coupons chosen for the lines of a class order. */
export const ClassOrderSheetCouponConfirm: EventName<[CouponSlots]> = 'ClassOrderSheetCouponConfirm';
