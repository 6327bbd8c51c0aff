import { getShopProductReviewList } from '@/api/shop';
import type { Id } from '@/api/types';
import { usePagedQuery } from '@/components/list/usePagedQuery';

const PAGE_SIZE = 5;

export const useProductReviews = (prductId: Id) =>
  usePagedQuery({
    queryKey: ['ShopProductReviewList', prductId],
    load: (pageNum) => getShopProductReviewList({ prductId, pageNum, pageSize: PAGE_SIZE }),
    pageOf: (body) => body.pagelist,
    keyOf: (review) => review.reviewNo,
  });
