/*
 * Prices an order sheet and turns it into the record that the order form shows, for products or
 * for classes. A sheet holds its lines, and its coupons point to them by `tmprSn`; its `kind`
 * decides which coupons and fees apply. The amount of each line comes from `linePrice`, both in
 * the totals and in the displayed lines, so the two agree. Rows that a line refers to are mostly
 * fetched with `get`, which refuses the call if they are missing.
 */
import type { ClassOrderSheetInfo, ClassOrderSheetLine } from '@/api/classes';
import type { ProductOrderLine, ProductOrderSheetInfo } from '@/api/shop';

import type { ClassRow } from '../classes';
import { find, get, nth } from '../helpers';
import type { OrderSheetRow, SheetLine } from '../mall';
import { db } from '../tables';

import { classCard } from './enrolments';
import { couponsForLine, couponDiscount, deliveryFees, linePrice } from './mall';
import { codesOf } from './people';

/**
 * Starts at 0, so an empty list, such as a sheet without coupons, adds up to 0.
 */
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export const ownerOf = ({ mberNo }: OrderSheetRow) => get(db.members, 'mberNo', mberNo);

/**
 * A product line has no `classNo`, and a missing id matches nothing, so calling this for one
 * refuses the call.
 */
export const classOf = ({ classNo }: SheetLine) => get(db.classes, 'classNo', classNo);

/** The children for whom the lines order this class. */
export const childrenFor = ({ classNo }: ClassRow, lines: Pick<SheetLine, 'classNo' | 'chldrnNos'>[]) =>
  lines.flatMap((line) => (line.classNo === classNo ? (line.chldrnNos ?? []) : []));

/** The lines of a product sheet in the form that `deliveryFees` needs. */
export const deliveryFeeLines = ({ lines }: OrderSheetRow) =>
  lines.map((line) => ({ prtnrId: get(db.products, 'prductId', line.prductId).prtnrId, amount: linePrice(line) }));

/** The coupons that can be used for a line. */
export function lineCoupons(sheet: OrderSheetRow, line: SheetLine) {
  // A teaching-aid fee can't be paid with coupons.
  if (sheet.kind === 'T') return [];
  // Home classes and other classes share the kind "C"; only the lessons stored in `home` tell them
  // apart.
  const target = sheet.kind === 'P' ? 'PRD' : sheet.home ? 'HOME' : 'CLASS';
  return couponsForLine(ownerOf(sheet), target, linePrice(line), line.prductId);
}

/** What an order costs, in the fields of a payment record. */
export function sheetTotals(sheet: OrderSheetRow) {
  // Each coupon is worked out against the price of its own line, not the whole sheet. A coupon or
  // line that can't be found refuses the call instead of counting as 0.
  const totCouponPc = sum(
    sheet.coupons.map(({ couponId, tmprSn }) =>
      couponDiscount(get(db.coupons, 'couponId', couponId), linePrice(get(sheet.lines, 'tmprSn', tmprSn))),
    ),
  );
  // Only products are delivered. The postcode of the first delivery counts for all fees, and it is
  // undefined while the sheet has no delivery.
  const fees = sheet.kind === 'P' ? deliveryFees(deliveryFeeLines(sheet), sheet.deliveries[0]?.zipNo) : [];
  const totDeliveryFee = sum(fees.map((fee) => fee.deliveryFee + fee.addDeliveryFee));
  // Lines of 30000, delivery of 3000 and coupons of 5000 make 28000 to pay; coupons of 40000 would
  // make 0, never a negative amount. `totDscntPc` is only reported here and not subtracted in this
  // sum.
  return {
    rqestPc: Math.max(0, sum(sheet.lines.map(linePrice)) + totDeliveryFee - totCouponPc),
    totDscntPc: sum(sheet.lines.map((line) => line.dscntPc)),
    totCouponPc,
    totDeliveryFee,
  };
}

/**
 * `orderPc` is the price of the whole line, while `slePc` is that of one piece. An option that the
 * product doesn't have refuses the call.
 */
function productLine(sheet: OrderSheetRow, line: SheetLine): ProductOrderLine {
  const product = get(db.products, 'prductId', line.prductId);
  return {
    tmprNo: sheet.tmprNo,
    tmprSn: line.tmprSn,
    prductId: product.prductId,
    prductNm: product.prductNm,
    optnNm: get(product.optionList, 'optnId', line.optnId).optnNm,
    imageList: product.imageList,
    orderQy: line.orderQy,
    slePc: line.slePc,
    orderPc: linePrice(line),
    dscntPc: line.dscntPc,
    couponList: lineCoupons(sheet, line),
  };
}

export const productSheet = (sheet: OrderSheetRow): ProductOrderSheetInfo => ({
  tmprNo: sheet.tmprNo,
  orderId: sheet.orderId,
  prductTy: 'P',
  tmprProductList: sheet.lines.map((line) => productLine(sheet, line)),
  dlvMssageList: codesOf('DLVY_MSSAGE'),
});

function classLine(sheet: OrderSheetRow, line: SheetLine): ClassOrderSheetLine {
  const classRow = classOf(line);
  // The lessons of a home class are on the sheet itself and take the place of a row in
  // `schedules`, so the table is searched only when there are none.
  const schedule = sheet.home ?? get(db.schedules, 'schdulNo', line.schdulNo);
  // A missing place or teacher gives an empty name rather than a refusal. The promotion is added
  // only for kind "C", so a teaching-aid fee doesn't show it.
  return {
    ...classCard(classRow, schedule, line.chldrnNos ?? [], line.chldrnRemark ?? ''),
    tmprNo: sheet.tmprNo,
    tmprSn: line.tmprSn,
    classNo: classRow.classNo,
    classNm: classRow.classNm,
    classKnd: classRow.classTy1,
    classKndNm: classRow.classKndNm,
    bcncNm: find(db.places, 'bcncNo', classRow.bcncNo)?.bcncNm ?? '',
    instrctrNcnm: find(db.teachers, 'instrctrNo', schedule.instrctrNo)?.instrctrNcnm ?? '',
    imageList: classRow.imageList,
    slePc: line.slePc,
    purchsPc: linePrice(line),
    dscntPc: line.dscntPc,
    ...(sheet.kind === 'C' && { promotion: classRow.promotion }),
    couponList: lineCoupons(sheet, line),
  };
}

/**
 * The sheet needs at least one line: `nth` throws on an empty list, and the first line's class
 * gives the type for the whole sheet.
 */
export function classSheet(sheet: OrderSheetRow): ClassOrderSheetInfo {
  // Terms are picked by checking each term against these numbers, so a class that is ordered in
  // two lines still lists its terms once. The filter makes a new array, which lets the sort leave
  // the table's order alone.
  const classNos = sheet.lines.map((line) => line.classNo);
  return {
    tmprNo: sheet.tmprNo,
    orderId: sheet.orderId,
    ...(sheet.kind === 'C' && { prductTy: 'C' }),
    resveClassTy: classOf(nth(sheet.lines, 0)).resveClassTy,
    tmprClassList: sheet.lines.map((line) => classLine(sheet, line)),
    stplatList: db.terms
      .filter((term) => term.kind === 'class' && classNos.includes(term.classNo))
      .sort((one, other) => one.sortOrdr - other.sortOrdr)
      .map(({ agreeManageNo, agreeSj, agreeDc, essntlAt }) => ({ agreeManageNo, agreeSj, agreeDc, essntlAt })),
  };
}
