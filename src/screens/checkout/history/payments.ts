import type { PaymentRecord } from '@/api/types';
import { PaymentStatusCode, PaymentTypeName } from '@/base/constants';

import { sumOf } from '@/base/price';

const inState = (payments: PaymentRecord[] | undefined, state: string) =>
  (payments ?? []).filter(({ paySttsCode }) => paySttsCode === state);

/** The payment that a cancellation gives back. */
export const approvedPayment = (payments: PaymentRecord[] | undefined) =>
  inState(payments, PaymentStatusCode.Aprove).at(0);

/** What the payments of an order come to; discounts are negative. */
export function paymentTotals(payments: PaymentRecord[] | undefined) {
  const approved = inState(payments, PaymentStatusCode.Aprove);
  const cancelledPrice = sumOf(inState(payments, PaymentStatusCode.Cancel), ({ rqestPc }) => rqestPc);
  return {
    ownDiscount: 0 - sumOf(approved, ({ totDscntPc }) => totDscntPc),
    couponDiscount: 0 - sumOf(approved, ({ totCouponPc }) => totCouponPc),
    deliveryFee: sumOf(approved, ({ totDeliveryFee }) => totDeliveryFee),
    cancelledPrice,
    paidPrice: sumOf(approved, ({ rqestPc }) => rqestPc) - cancelledPrice,
    promotions: approved[0]?.promotionList ?? [],
    method: PaymentTypeName[payments?.[0]?.payMnId ?? ''] ?? '',
  };
}

/** What a late cancellation gives back: all but a tenth, in its favour to the won. */
export const afterFee = (price: number) => price - Math.floor(price / 10);
