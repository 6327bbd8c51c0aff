import { orderLines } from '../data/computed/mall';
import { cancellation, classOrder, enrolmentsIn, isProductOrder, productOrder } from '../data/computed/orders';
import { descending, get, now, page, periodFilter } from '../data/helpers';
import type { OrderRow } from '../data/mall';
import type { MemberRow } from '../data/members';
import { db, nextNo } from '../data/tables';
import { refuse } from '../errors';
import type { Input } from '../input';

import type { Routes } from './route';

const ownOrder = (member: MemberRow, input: Input, isProducts: boolean) =>
  get(
    db.orders.filter((order) => order.mberNo === member.mberNo && isProductOrder(order) === isProducts),
    'orderId',
    input.need('orderId'),
    '존재하지 않는 주문입니다.',
  );

/** The orders of a period, both days included, the newest first. */
function history<Entry>(member: MemberRow, input: Input, isProducts: boolean, toEntry: (order: OrderRow) => Entry) {
  const isAsked = periodFilter(input);
  const found = db.orders
    .filter(
      (order) => order.mberNo === member.mberNo && isProductOrder(order) === isProducts && isAsked(order.registDt),
    )
    .sort(descending((order) => `${order.registDt}${order.orderId}`));
  return page(input, found, toEntry);
}

/** Puts the products back into stock, and returns the amount to refund: all of it. */
function cancelProducts(order: OrderRow, paid: number) {
  const lines = orderLines(order);
  if (lines.some((line) => line.orderSttsCode !== '00')) refuse(400, '배송이 시작된 주문은 취소할 수 없습니다.');
  for (const line of lines) {
    line.orderSttsCode = '20';
    get(db.products, 'prductId', line.prductId).invntryQy += line.orderQy;
  }
  return paid;
}

/** Frees the places, and returns the amount to refund: a late cancellation costs a tenth. */
function cancelClasses(order: OrderRow, paid: number) {
  const { isPossible, hasFee } = cancellation(order);
  if (!isPossible) refuse(400, '취소할 수 있는 기간이 지났습니다.');
  for (const enrolment of enrolmentsIn(order)) enrolment.resveSttus = 'RE03';
  return hasFee ? paid - Math.floor(paid / 10) : paid;
}

export const orders = {
  'GET /v1/mypage/myOrderProduct-list': ({ input, member }) => history(member, input, true, productOrder),
  'GET /v1/mypage/myOrderProduct-one': ({ input, member }) => productOrder(ownOrder(member, input, true)),
  'GET /v1/mypage/my-class-order-list': ({ input, member }) => history(member, input, false, classOrder),
  'GET /v1/mypage/my-class-order-detail': ({ input, member }) => classOrder(ownOrder(member, input, false)),

  'POST /v1/mypage/myOrder-cancl': ({ input, member }) => {
    const isProducts = input.text('orderTy') === 'P';
    const order = ownOrder(member, input, isProducts);
    if (!order.canclMassgeList?.includes(input.text('canclCode'))) refuse(400, '취소 사유를 선택해주세요.');
    if (input.need('canclMssage', '취소 사유를 입력해주세요.').length > 200) {
      refuse(400, '취소 사유는 200자까지 입력할 수 있습니다.');
    }
    const payments = db.payments.filter((payment) => payment.orderId === order.orderId);
    const approved = get(payments, 'payId', input.need('payId'), '결제 정보를 확인할 수 없습니다.');
    if (payments.some((payment) => payment.paySttsCode === '30')) refuse(400, '이미 취소된 주문입니다.');
    if (input.integer('canclPc') !== approved.rqestPc) refuse(400, '취소 금액이 결제 금액과 다릅니다.');

    const rqestPc = (isProducts ? cancelProducts : cancelClasses)(order, approved.rqestPc);
    const registDt = now('yyyy-MM-ddTHH:mm:ss');
    db.payments.push({ ...approved, payId: nextNo(), paySttsCode: '30', rqestPc, registDt });
    member.totPayment = Math.max(0, (member.totPayment ?? 0) - rqestPc);
    return true;
  },
} satisfies Partial<Routes>;
