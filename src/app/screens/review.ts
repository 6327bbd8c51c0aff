import { NotReady } from '../NotReady';

export const ShopProductReviewWrite = NotReady;
export const MyReviewWrite = NotReady;
export const MyReviewProduct = NotReady;
export const MyReviewClass = NotReady;
export const ShopProductReviewDetail = NotReady;
export const ReviewDetailPopup = NotReady;
export const MyReviewDetailPopup = NotReady;
export const MyReviewProductDetail = NotReady;
