import type { ProductRecord, ProductReviewRecord } from '@/api/shop';
import type { EventName } from '@/base/eventBus';

export type ReviewedProduct = ProductReviewRecord | ProductRecord;

/** The option that a review is about: the first one where none was named. */
export const reviewedOption = ({ optnId, optionList }: Partial<ProductReviewRecord>) =>
  optnId ?? optionList?.[0]?.optnId ?? 0;

/** Tells the row of one ordered product that it has been reviewed. */
export const reviewedRowEvent = (product: Partial<ProductReviewRecord>): EventName<[product: ReviewedProduct]> =>
  ['ShopProductReviewWriteSuccessEvent', product.orderId, product.prductId, reviewedOption(product)].join('');
