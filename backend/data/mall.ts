import type {
  DeliveryRecord,
  NewCartItem,
  ProductCardRecord,
  ProductImage,
  ProductOption,
  ProductRecord,
  ShopCategoryRecord,
} from '@/api/shop';
import type { CouponRecord, PaymentRecord } from '@/api/types';

import type { ScheduleRow } from './classes';
import type { FileRow, Flag } from './files';

export type PartnerRow = {
  prtnrId: string;
  /** The title of its parcels. */
  prtnrRm?: string;
  dlvyFee: number;
  /** From this amount on, delivery is free. */
  stdrAmount: number;
};

export type ShopCategoryRow = ShopCategoryRecord & { codeId: string };

export type OptionRow = ProductOption;

type Computed = 'purchsPc' | 'isPick' | 'dlvyFee' | 'stdrAmount' | 'applcGradCode' | 'cntcProductList';

export type ProductRow = Omit<ProductCardRecord & ProductRecord, Computed | 'imageList' | 'optionList'> & {
  imageList: ProductImage[];
  optionList: OptionRow[];
  prtnrId: string;
  ctgryId1: string;
  ctgryId2?: string;
  dspyAt: Flag;
  /** Related products. */
  cntcPrductIds: number[];
  registDt: string;
};

export type CartRow = NewCartItem & { basketNo: number; mberNo: number };

export type DeliveryRow = Omit<DeliveryRecord, 'productList' | 'waybilUrl'> & { prtnrId: string };

/** A line of an order sheet. */
export type SheetLine = {
  tmprSn: number;
  /** The price of one piece with the surcharge of its option, or the price of a class. */
  slePc: number;
  /** The discount for the whole line. */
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
  /** Must be impossible to guess: it opens the payment page without a token. */
  tmprNo: number;
  mberNo: number;
  orderId: string;
  /** "P" products, "C" classes, "T" a teaching-aid fee. */
  kind: 'P' | 'C' | 'T';
  lines: SheetLine[];
  deliveries: DeliveryRow[];
  coupons: { tmprSn: number; couponId: string }[];
  /** The chosen lessons of a home class. */
  home?: ScheduleRow;
  paid: boolean;
};

export type OrderSttsCode = '00' | '05' | '10' | '20' | '30' | '40' | '50' | '60' | '70' | '80' | '99';

export type OrderLine = {
  orderSn: number;
  prductId: number;
  optnId: number;
  orderQy: number;
  /** The price of one piece with the surcharge of its option. */
  slePc: number;
  /** The discount for the whole line. */
  dscntPc: number;
  orderSttsCode: OrderSttsCode;
};

export type OrderRow = {
  /** "P" or "C" and five digits. */
  orderId: string;
  mberNo: number;
  registDt: string;
  /** Codes of the reasons for a cancellation to choose from; without them, the order can't be cancelled. */
  canclMassgeList?: string[];
  /** The ordered products by parcel. Ordered classes are in the table `enrolments`. */
  dlvyList: (DeliveryRow & { waybilUrl?: string; productList: OrderLine[] })[];
};

export type PaymentRow = Omit<PaymentRecord, 'promotionList'> & {
  payId: number;
  orderId: string;
  /** "20" approved, "30" cancelled. */
  paySttsCode: '20' | '30';
  payMnId: 'CARD' | 'ACCOUNT';
  registDt: string;
};

export type CouponRow = CouponRecord & {
  mberNo: number;
  promtnTrgetCode: 'PRD' | 'CLASS' | 'HOME';
  /** Only for these products. */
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
