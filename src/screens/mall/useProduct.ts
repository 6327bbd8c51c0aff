import { useQuery } from '@tanstack/react-query';

import { getShopProduct } from '@/api/shop';
import { ProductKey } from '@/api/stock';
import type { Id } from '@/api/types';

/** A product by its number, which is text when a link brought it. */
export const useProduct = (prductId: Id, options: { refetchOnMount?: boolean } = {}) =>
  useQuery({
    ...options,
    queryKey: [ProductKey, String(prductId)],
    queryFn: async () => (await getShopProduct(prductId)) ?? null,
  });
