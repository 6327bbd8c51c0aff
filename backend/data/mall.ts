import type { FileRow, Flag } from './files';

export type PartnerRow = {
  prtnrId: string;
  /** The title of its parcels. */
  prtnrRm?: string;
  dlvyFee: number;
  /** Free from here on. */
  stdrAmount: number;
};

export type ShopCategoryRow = {
  codeId: string;
  codeNm: string;
  upperCodeId: string;
  codeDp: 1 | 2;
  ordrSort: string;
};

export type OptionRow = {
  optnId: number;
  optnNm: string;
  aditPc: number;
  /** "SL01" on sale, "SL02" sold out, "SL03" stopped, "SL04" ended. */
  sleSttsCode: 'SL01' | 'SL02' | 'SL03' | 'SL04';
};

/** "I" photo, "D" description, "R" review. */
export type ProductImage = FileRow & { imageTyCode: 'I' | 'D' | 'R'; ordrSort: string; reprsntImage: Flag };

export type ProductRow = {
  prductId: number;
  prtnrId: string;
  ctgryId1: string;
  ctgryId2?: string;
  prductNm: string;
  prductDc: string;
  modelNm: string;
  slePc: number;
  dscntPc: number;
  /** Stock of all options together. */
  invntryQy: number;
  mummOrderQy?: number;
  mxmmOrderQy?: number;
  /** "ST01" on sale, "ST02" stopped, "ST03" ended. */
  sttsCode: 'ST01' | 'ST02' | 'ST03';
  dspyAt: Flag;
  sleUrl: string;
  gradAt?: Flag;
  newAt: Flag;
  bestAt: Flag;
  essntlAt: Flag;
  guidanceAt: Flag;
  makr: string;
  brand: string;
  orgplce: string;
  minAge: string;
  rcipt: string;
  asInfo: string;
  spclMatter: string;
  crtfcInfo: string;
  /** HTML, like the next three. */
  prductDetailTxt: string;
  setleGuidanceCn: string;
  dlvyGuidanceCn: string;
  exchngGuidanceCn: string;
  notification: Record<
    | 'ntfcPrdnm'
    | 'ntfcCrtfcInfo'
    | 'ntfcMg'
    | 'ntfcWt'
    | 'ntfcColor'
    | 'ntfcMtrqlt'
    | 'ntfcUseAge'
    | 'ntfcCmt'
    | 'ntfcMakr'
    | 'ntfcMnfcturNation'
    | 'ntfcAtpn'
    | 'ntfcQlityAssrnc'
    | 'ntfcAsInfo',
    string
  >;
  optionList: OptionRow[];
  imageList: ProductImage[];
  /** Related products. */
  cntcPrductIds: number[];
  /** In the order of recommendation, then of age. */
  registDt: string;
};

export type CartRow =
  | { basketNo: number; mberNo: number; prductTy: 'P'; prductId: number; optnId: number; orderQy: number }
  | { basketNo: number; mberNo: number; prductTy: 'C'; classNo: number; chldrnNo: number; chldrnRemark: string };

export type DeliveryRow = {
  prtnrId: string;
  recptNm: string;
  recptMbtlNum: string;
  zipNo: string;
  adres1: string;
  adres2: string;
  mssage?: string;
};

/** A line of an order sheet that isn't paid yet. */
export type SheetLine = {
  tmprSn: number;
  /** One piece with its surcharge, or the class's price. */
  slePc: number;
  /** Of the whole line. */
  dscntPc: number;
  orderQy: number;
  prductId?: number;
  optnId?: number;
  classNo?: number;
  schdulNo?: number;
  chldrnNos?: number[];
  chldrnRemark?: string;
};

export type OrderSheetRow = {
  tmprNo: number;
  mberNo: number;
  orderId: string;
  /** "P" products, "C" classes, "T" a teaching-aid fee. */
  kind: 'P' | 'C' | 'T';
  lines: SheetLine[];
  deliveries: DeliveryRow[];
  coupons: { tmprSn: number; couponId: string }[];
  /** Of a home class: the lessons that were chosen. */
  home?: { instrctrNo: number; adresNo: number; resveCnt: number; resveBeginDe: string; resveTime: string };
};

export type OrderSttsCode = '00' | '05' | '10' | '20' | '30' | '40' | '50' | '60' | '70' | '80' | '99';

export type OrderLine = {
  orderSn: number;
  prductId: number;
  optnId: number;
  orderQy: number;
  /** One piece with its surcharge. */
  slePc: number;
  /** Of the whole line. */
  dscntPc: number;
  orderSttsCode: OrderSttsCode;
};

export type OrderRow = {
  /** "P" or "C" and five digits. */
  orderId: string;
  mberNo: number;
  registDt: string;
  /** Codes of the reasons for cancelling it; absent where none are offered. */
  canclMassgeList?: string[];
  /** Products, parcel by parcel; classes stand in `enrolments`. */
  dlvyList: (DeliveryRow & { waybilUrl?: string; productList: OrderLine[] })[];
};

export type PaymentRow = {
  payId: number;
  orderId: string;
  /** "20" approved, "30" cancelled. */
  paySttsCode: '20' | '30';
  payMnId: 'CARD' | 'ACCOUNT';
  rqestPc: number;
  totDscntPc: number;
  totCouponPc: number;
  totDeliveryFee: number;
  registDt: string;
};

export type CouponRow = {
  couponId: string;
  mberNo: number;
  promtnId: string;
  promtnNm: string;
  promtnTrgetCode: 'PRD' | 'CLASS' | 'HOME';
  /** "DS01" percent, else won. */
  dscntTyCode: 'DS01' | 'DS02';
  dscntPc: number;
  mxmmDscntPc?: number;
  mummSplPc?: number;
  posblBeginDt: string;
  posblEndDt: string;
  /** Only for these. */
  prductIds?: number[];
  spentAt: Flag;
};

export type ProductReviewRow = {
  reviewNo: number;
  mberNo: number;
  prductId: number;
  optnId: number;
  orderId?: string;
  orderSn?: number;
  reviewScore: number;
  reviewCn: string;
  reviewImageList: FileRow[];
  mngrReviewCn?: string;
  mngrRegistDt?: string;
  registDt: string;
  useAt: Flag;
};
