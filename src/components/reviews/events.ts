import type { ProductRecord, ProductReviewRecord } from '@/api/shop';
import type { EventName } from '@/base/eventBus';

export type ReviewedProduct = ProductReviewRecord | ProductRecord;

/** The product option that a review is about; the first one by default. */
export const reviewedOption = ({ optnId, optionList }: Partial<ProductReviewRecord>) =>
  optnId ?? optionList?.[0]?.optnId ?? 0;

/** The event that tells the row of an ordered product that the product has been reviewed. */
export const reviewedRowEvent = (product: Partial<ProductReviewRecord>): EventName<[product: ReviewedProduct]> =>
  ['ShopProductReviewWriteSuccessEvent', product.orderId, product.prductId, reviewedOption(product)].join('');
