import { useEffect, useEffectEvent } from 'react';

import { queryClient } from '@/api/queryClient';
import { cartCount, type ClassCart, type ProductCart } from '@/api/shop';

/** Each answer of the cart counts for every header, and for the title of its own tab. */
export function useCartCount(
  cart: ProductCart | ClassCart | undefined,
  /** An answer that is equal to the last one counts too: the count may have changed meanwhile. */
  answeredAt: number,
  own: 'prductCnt' | 'classCnt',
  setCount: (count: number) => void,
) {
  const tell = useEffectEvent((counted: ProductCart | ClassCart) => {
    queryClient.setQueryData(cartCount.queryKey, counted.classCnt + counted.prductCnt);
    setCount(counted[own]);
  });
  useEffect(() => {
    if (cart) tell(cart);
  }, [cart, answeredAt]);
}
