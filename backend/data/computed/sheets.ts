import type { ClassOrderSheetInfo, ClassOrderSheetLine } from '@/api/classes';
import type { ProductOrderLine, ProductOrderSheetInfo } from '@/api/shop';

import type { ClassRow } from '../classes';
import { find, get, nth } from '../helpers';
import type { OrderSheetRow, SheetLine } from '../mall';
import { db } from '../tables';

import { classCard } from './enrolments';
import { couponsForLine, couponWon, deliveryFees, linePrice } from './mall';

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export const ownerOf = ({ mberNo }: OrderSheetRow) => get(db.members, 'mberNo', mberNo);

export const lessonOf = ({ classNo }: SheetLine) => get(db.classes, 'classNo', classNo);

/** The children whom the lines of an order take to a class. */
export const childrenFor = ({ classNo }: ClassRow, lines: Pick<SheetLine, 'classNo' | 'chldrnNos'>[]) =>
  lines.flatMap((line) => (line.classNo === classNo ? (line.chldrnNos ?? []) : []));

/** The lines of a product sheet as the delivery fee rule wants them. */
export const parcels = ({ lines }: OrderSheetRow) =>
  lines.map((line) => ({ prtnrId: get(db.products, 'prductId', line.prductId).prtnrId, amount: linePrice(line) }));

/** The coupons that a line accepts. */
export function lineCoupons(sheet: OrderSheetRow, line: SheetLine) {
  if (sheet.kind === 'T') return [];
  const target = sheet.kind === 'P' ? 'PRD' : sheet.home ? 'HOME' : 'CLASS';
  return couponsForLine(ownerOf(sheet), target, linePrice(line), line.prductId);
}

/** What an order costs, in the members of its payment. */
export function sheetTotals(sheet: OrderSheetRow) {
  const totCouponPc = sum(
    sheet.coupons.map(({ couponId, tmprSn }) =>
      couponWon(get(db.coupons, 'couponId', couponId), linePrice(get(sheet.lines, 'tmprSn', tmprSn))),
    ),
  );
  const fees = sheet.kind === 'P' ? deliveryFees(parcels(sheet), sheet.deliveries[0]?.zipNo) : [];
  const totDeliveryFee = sum(fees.map((fee) => fee.deliveryFee + fee.addDeliveryFee));
  return {
    rqestPc: Math.max(0, sum(sheet.lines.map(linePrice)) + totDeliveryFee - totCouponPc),
    totDscntPc: sum(sheet.lines.map((line) => line.dscntPc)),
    totCouponPc,
    totDeliveryFee,
  };
}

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
  dlvMssageList: db.codes.filter((code) => code.upperCodeId === 'DLVY_MSSAGE'),
});

function classLine(sheet: OrderSheetRow, line: SheetLine): ClassOrderSheetLine {
  const lesson = lessonOf(line);
  const schedule = sheet.home ?? get(db.schedules, 'schdulNo', line.schdulNo);
  return {
    ...classCard(lesson, schedule, line.chldrnNos ?? [], line.chldrnRemark ?? ''),
    tmprNo: sheet.tmprNo,
    tmprSn: line.tmprSn,
    classNo: lesson.classNo,
    classNm: lesson.classNm,
    classKnd: lesson.classTy1,
    classKndNm: lesson.classKndNm,
    bcncNm: find(db.places, 'bcncNo', lesson.bcncNo)?.bcncNm ?? '',
    instrctrNcnm: find(db.teachers, 'instrctrNo', schedule.instrctrNo)?.instrctrNcnm ?? '',
    imageList: lesson.imageList,
    slePc: line.slePc,
    purchsPc: linePrice(line),
    dscntPc: line.dscntPc,
    ...(sheet.kind === 'C' && { promotion: lesson.promotion }),
    couponList: lineCoupons(sheet, line),
  };
}

export function classSheet(sheet: OrderSheetRow): ClassOrderSheetInfo {
  const classNos = sheet.lines.map((line) => line.classNo);
  return {
    tmprNo: sheet.tmprNo,
    orderId: sheet.orderId,
    ...(sheet.kind === 'C' && { prductTy: 'C' }),
    resveClassTy: lessonOf(nth(sheet.lines, 0)).resveClassTy,
    tmprClassList: sheet.lines.map((line) => classLine(sheet, line)),
    stplatList: db.terms
      .filter((term) => term.kind === 'class' && classNos.includes(term.classNo))
      .sort((one, other) => one.sortOrdr - other.sortOrdr)
      .map(({ agreeManageNo, agreeSj, agreeDc, essntlAt }) => ({ agreeManageNo, agreeSj, agreeDc, essntlAt })),
  };
}
