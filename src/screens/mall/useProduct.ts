import { useQuery } from '@tanstack/react-query';

import { getShopProduct } from '@/api/shop';
import type { Id } from '@/api/types';
import { keepCard } from '@/components/products/picks';

/** A product by its number, which is text when a link brought it. */
export const useProduct = (prductId: Id, options: { refetchOnMount?: boolean } = {}) =>
  useQuery({
    ...options,
    queryKey: ['ShopProduct', String(prductId)],
    queryFn: async () => {
      const product = await getShopProduct(prductId);
      keepCard(prductId, { invntryQy: product.invntryQy }); // its cards may still offer what is sold out
      return product;
    },
  });
