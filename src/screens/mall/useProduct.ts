import { useQuery } from '@tanstack/react-query';

import { getShopProduct } from '@/api/shop';
import type { Id } from '@/api/types';
import { updateCachedProduct } from '@/components/products/picks';

/** A product by its number, which is a string if it comes from a link. */
export const useProduct = (prductId: Id, options: { refetchOnMount?: boolean } = {}) =>
  useQuery({
    ...options,
    queryKey: ['ShopProduct', String(prductId)],
    queryFn: async () => {
      const product = await getShopProduct(prductId);
      updateCachedProduct(prductId, { invntryQy: product.invntryQy }); // the product's cards in lists may still show an old stock
      return product;
    },
  });
