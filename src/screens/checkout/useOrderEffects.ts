import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { requestSetCartCount } from '@/store/shop';

/** What shows stock or the cart. */
const changed: unknown[] = [
  'ShopProduct',
  'ShopProductList',
  'ShopProductListSearch',
  'ShopCartProductList',
  'ShopCartClassList',
];

/** A paid order takes from stock and cart: screens below show it when the parent comes back to them. */
export function useOrderEffects() {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(requestSetCartCount());
    void queryClient.invalidateQueries({ predicate: ({ queryKey }) => changed.includes(queryKey[0]) });
  }, [dispatch, queryClient]);
}
