/*
 * Answers the calls of the shop that read: categories, products and their reviews. Nothing here
 * changes a table; even the check for a second review just reports. The product list filters the
 * rows, sorts the result on request and then cuts out a page, while the cards and records come
 * from the computed helpers, which get the member for whatever depends on him or her.
 */
import { productCard, productRecord, productReviewsBy, productScore } from '../data/computed/mall';
import { descending, find, flag, get, hasWords, page } from '../data/helpers';
import type { ProductReviewRow, ProductRow } from '../data/mall';
import { db } from '../data/tables';

import type { Routes } from './route';

/**
 * What the buyer pays: a price of 12,000 with a discount of 2,000 sorts as 10,000.
 */
const price = ({ slePc, dscntPc }: ProductRow) => slePc - dscntPc;

/** By default, products keep the order of their table. */
const comparators: Record<string, (one: ProductRow, other: ProductRow) => number> = {
  lowPc: (one, other) => price(one) - price(other),
  highPc: (one, other) => price(other) - price(one),
  newest: descending((product) => product.registDt),
};

/**
 * A review whose author is no longer in the table still appears, without a nickname. `buyAt` is Y
 * for reviews that belong to an order.
 */
const reviewCard = (review: ProductReviewRow) => ({
  reviewScore: review.reviewScore,
  reviewCn: review.reviewCn,
  mberNcnm: find(db.members, 'mberNo', review.mberNo)?.mberNcnm,
  registDt: review.registDt,
  buyAt: flag(Boolean(review.orderId)),
  imageList: review.reviewImageList,
  mngrReviewCn: review.mngrReviewCn,
  mngrRegistDt: review.mngrRegistDt,
});

export const mall = {
  'GET /v1/shop/permitCategory-list': ({ input }) =>
    db.shopCategories
      .filter((category) => category.upperCodeId === input.text('codeId'))
      .sort((one, other) => Number(one.ordrSort) - Number(other.ordrSort)),
  // No screen calls it: the promotions are part of the classes.
  'GET /v1/shop/permitPromotion-list': () => [],

  'GET /v1/shop/permitProduct-list': ({ input, member }) => {
    // A blank category does not restrict the list; when both are given, a product has to match
    // both.
    const [first, second] = [input.text('ctgryId1'), input.text('ctgryId2')];
    const found = db.products.filter(
      (product) =>
        product.dspyAt === 'Y' &&
        (!first || product.ctgryId1 === first) &&
        (!second || product.ctgryId2 === second) &&
        hasWords(input.text('srchwrd'), product.prductNm),
    );
    const order = input.text('ordrTy');
    // `hasOwn` keeps a text such as `constructor` from finding a function that every object
    // inherits. An unknown order is ignored, not refused. Sorting in place is fine, as `found` is
    // already a copy.
    if (Object.hasOwn(comparators, order)) found.sort(comparators[order]);
    // `total` is taken from all products found, before the page is cut out.
    return { ...page(input, found, (product) => productCard(product, member)), total: found.length };
  },
  'GET /v1/shop/permitProduct-one': ({ input, member }) => {
    // Searching the displayed products makes a hidden one look as if it did not exist.
    const shown = db.products.filter((product) => product.dspyAt === 'Y');
    return productRecord(get(shown, 'prductId', input.need('prductId'), '존재하지 않는 상품입니다.'), member);
  },

  'GET /v1/shop/permitProductReview-list': ({ input }) => {
    const { prductId } = get(db.products, 'prductId', input.need('prductId'), '존재하지 않는 상품입니다.');
    const reviews = productReviewsBy((review) => review.prductId === prductId);
    return { ...productScore(prductId), pagelist: page(input, reviews, reviewCard) };
  },
  'POST /v1/shop/productReview-dupCheck': ({ input, member }) => {
    const { prductId } = get(db.products, 'prductId', input.need('prductId'), '존재하지 않는 상품입니다.');
    // Includes reviews that are no longer shown: they still set the flag, but without the message,
    // which is kept for a review that others can see.
    const own = db.productReviews.filter((review) => review.mberNo === member.mberNo && review.prductId === prductId);
    const isShown = own.some((review) => review.useAt === 'Y');
    return { flag: own.length > 0, message: isShown ? '이미 리뷰를 작성한 상품입니다.' : '' };
  },
} satisfies Partial<Routes>;
