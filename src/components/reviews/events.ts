import type { ClassReviewRecord } from '@/api/myClasses';
import type { ProductRecord, ProductReviewRecord } from '@/api/shop';
import type { EventName } from '@/base/eventBus';

/** A class was reviewed, or its fee asked to be moved: what shows the member's classes loads them anew. */
export const ClassReviewReviewWriteSuccessEvent: EventName<[classInfo?: ClassReviewRecord]> =
  'ClassReviewReviewWriteSuccessEvent';
export const ClassReviewReviewModifySuccessEvent: EventName<[classInfo: ClassReviewRecord]> =
  'ClassReviewReviewModifySuccessEvent';

export type ReviewedProduct = ProductReviewRecord | ProductRecord;

export const ShopProductReviewWriteSuccessEvent: EventName<[product: ReviewedProduct]> =
  'ShopProductReviewWriteSuccessEvent';
export const ShopProductReviewModifySuccessEvent: EventName<[product: ReviewedProduct]> =
  'ShopProductReviewModifySuccessEvent';

/** The option that a review is about: the first one where none was named. */
export const reviewedOption = ({ optnId, optionList }: Partial<ProductReviewRecord>) =>
  optnId ?? optionList?.[0]?.optnId ?? 0;

/** Tells the row of one ordered product that it has been reviewed. */
export const reviewedRowEvent = (product: Partial<ProductReviewRecord>): EventName<[product: ReviewedProduct]> =>
  [ShopProductReviewWriteSuccessEvent, product.orderId, product.prductId, reviewedOption(product)].join('');
