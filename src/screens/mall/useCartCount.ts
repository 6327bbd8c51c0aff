import { useEffect, useEffectEvent } from 'react';

import { queryClient } from '@/api/queryClient';
import { cartCount, type ClassCart, type ProductCart } from '@/api/shop';

/** After each response of the cart, updates the count in every header and in the title of the cart's tab. */
export function useCartCount(
  cart: ProductCart | ClassCart | undefined,
  /** When the response arrived. One that is equal to the last also counts: the count may have changed meanwhile. */
  updatedAt: number,
  countKey: 'prductCnt' | 'classCnt',
  setCount: (count: number) => void,
) {
  const publish = useEffectEvent((counted: ProductCart | ClassCart) => {
    queryClient.setQueryData(cartCount.queryKey, counted.classCnt + counted.prductCnt);
    setCount(counted[countKey]);
  });
  useEffect(() => {
    if (cart) publish(cart);
  }, [cart, updatedAt]);
}
