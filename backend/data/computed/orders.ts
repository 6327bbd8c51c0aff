/*
 * Turns order rows into the product and class order records of the API, and works out whether a
 * class order can still be cancelled. The two kinds keep their contents in different places:
 * products lie in the parcels of the order row itself, while classes are the enrolments that carry
 * its `orderId`. Both builders start from the same base fields and add the payments found by that
 * id. Prices come from the order where it has them; names and pictures are read from the product
 * and class rows at the time of the call.
 */
import type { ClassOrderLine, ClassOrderRecord } from '@/api/classes';
import type { OrderedProduct, ProductOrderRecord } from '@/api/shop';
import type { PromotionRecord } from '@/api/types';

import type { EnrolmentRow } from '../classes';
import { daysUntil, flag, get } from '../helpers';
import type { OrderLine, OrderRow } from '../mall';
import { db } from '../tables';

import { classCard, relatedRecords, reservationNames } from './enrolments';
import { firstDay } from './classes';
import { isLineReviewed, orderStatusNames } from './mall';
import { codesOf } from './people';

/**
 * The row has no field for its kind, so the first letter of the id decides: "P00012" is a product
 * order, "C00012" isn't.
 */
export const isProductOrder = ({ orderId }: OrderRow) => orderId.startsWith('P');

export const enrolmentsIn = ({ orderId }: OrderRow) =>
  db.enrolments.filter((enrolment) => enrolment.orderId === orderId);

const paymentsOf = ({ orderId }: OrderRow) => db.payments.filter((payment) => payment.orderId === orderId);

/** What product and class orders have in common. */
const orderBase = (order: OrderRow) => ({
  orderId: order.orderId,
  registDt: order.registDt,
  ...(order.canclMassgeList && {
    canclMassgeList: codesOf('ORDER_CANCL').filter(({ codeId }) => order.canclMassgeList?.includes(codeId)),
  }),
});

/**
 * Joins what was fixed when ordering (price, quantity, status) with the current product row, so a
 * later price change doesn't alter old orders. An option that the product no longer has leaves
 * `optionList` empty instead of failing.
 */
function orderedProduct({ orderId }: OrderRow, line: OrderLine): OrderedProduct {
  // `get` refuses the whole call if the product is gone, so the row of an ordered product has to
  // stay in the table.
  const { prductId, prductNm, imageList, optionList, sttsCode, dspyAt } = get(db.products, 'prductId', line.prductId);
  return {
    prductId,
    prductNm,
    imageList,
    slePc: line.slePc,
    orderQy: line.orderQy,
    optionList: optionList.filter((option) => option.optnId === line.optnId),
    orderSttsCode: line.orderSttsCode,
    orderSttsNm: orderStatusNames[line.orderSttsCode],
    sttsCode,
    dspyAt,
    review: isLineReviewed(orderId, line),
  };
}

export const productOrder = (order: OrderRow): ProductOrderRecord => ({
  ...orderBase(order),
  payList: paymentsOf(order),
  dlvyList: order.dlvyList.map((parcel) => ({
    ...parcel,
    productList: parcel.productList.map((line) => orderedProduct(order, line)),
  })),
});

/**
 * The fields after `classCard` win over fields of the same name in it. An enrolment's own price
 * goes first, even if it is 0, because `??` falls back to the class price only when there is none.
 */
function classLine(enrolment: EnrolmentRow): ClassOrderLine {
  const { classRow, schedule, place } = relatedRecords(enrolment);
  return {
    ...classCard(classRow, schedule, enrolment.chldrnNos, enrolment.chldrnRemark),
    classNo: classRow.classNo,
    bcncNo: classRow.bcncNo,
    classNm: classRow.classNm,
    bcncNm: place?.bcncNm ?? '',
    slePc: enrolment.slePc ?? classRow.slePc,
    resveSttus: enrolment.resveSttus,
    resveSttusNm: reservationNames[enrolment.resveSttus],
    resveClassTy: classRow.resveClassTy,
    imageList: classRow.imageList,
  };
}

/** The promotions of an order's classes, added up by name. */
function promotions(enrolments: EnrolmentRow[]): PromotionRecord[] {
  // A Map keeps the order of insertion, so promotions are listed as they first occur. Two
  // enrolments with promotion A of 3000 and one with B of 1000 give A 6000, then B 1000.
  const found = new Map<string, number>();
  for (const { promotion } of enrolments.map((enrolment) => relatedRecords(enrolment).classRow)) {
    if (promotion) found.set(promotion.promtnNm, (found.get(promotion.promtnNm) ?? 0) + promotion.dscntPc);
  }
  return [...found].map(([promtnNm, dscntPc]) => ({ promtnNm, dscntPc }));
}

/**
 * Whether a class order can still be cancelled, and whether that costs a fee. Home classes can be cancelled until two
 * days before the first lesson, on that last day for a fee. Other classes can be cancelled until the day before,
 * without a fee.
 */
export function cancellation(order: OrderRow) {
  const enrolments = enrolmentsIn(order);
  const days = enrolments.map((enrolment) => {
    const { classRow, schedule } = relatedRecords(enrolment);
    // `daysUntil` compares noon with noon, so the hour of the call makes no difference.
    return { left: daysUntil(firstDay(schedule)), isHome: classRow.resveClassTy === 'C' };
  });
  // One class that is too late, or not in status "RE01", blocks the whole order. A home class with
  // 3 days left is free to cancel, with 2 it costs a fee, with 1 it is too late; another class
  // still passes with 1. `hasFee` can be true while `isPossible` is false, so read them together.
  return {
    isPossible:
      enrolments.every((enrolment) => enrolment.resveSttus === 'RE01') &&
      days.every(({ left, isHome }) => left >= (isHome ? 2 : 1)),
    hasFee: days.some(({ left, isHome }) => isHome && left === 2),
  };
}

export function classOrder(order: OrderRow): ClassOrderRecord {
  const enrolments = enrolmentsIn(order);
  const { isPossible, hasFee } = cancellation(order);
  // The promotions belong to the order as a whole, so each of its payments gets the same list. The
  // fee flag is "Y" only if cancelling is possible at all.
  return {
    ...orderBase(order),
    payList: paymentsOf(order).map((payment) => ({ ...payment, promotionList: promotions(enrolments) })),
    classList: enrolments.map(classLine),
    cancelPosblAt: flag(isPossible),
    cancelFeeAt: flag(isPossible && hasFee),
  };
}
