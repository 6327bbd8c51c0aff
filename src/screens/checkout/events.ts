/** A paid order: the id that the payment page reported, if any, and the order sheet that was paid for. */
export const ShopPaymentFinishEvent = 'ShopPaymentFinishEvent';

/** The coupons chosen for the lines of a product order. */
export const ShopOrderSheetCouponConfirm = 'ShopOrderSheetCouponConfirm';

export { AddressManagementSelectedEvent } from '@/screens/finder/events';
