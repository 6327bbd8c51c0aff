import { useEffect, useEffectEvent } from 'react';

import type { ClassCart, ProductCart } from '@/api/shop';
import { useAppDispatch } from '@/store/hooks';
import { setCartCount } from '@/store/shop';

/** Each answer of the cart counts for every header, and for the title of its own tab. */
export function useCartCount(
  cart: ProductCart | ClassCart | null | undefined,
  /** An answer that is equal to the last one counts too: the count may have changed meanwhile. */
  answeredAt: number,
  own: 'prductCnt' | 'classCnt',
  setCount: (count: number) => void,
) {
  const dispatch = useAppDispatch();
  const tell = useEffectEvent((counted: ProductCart | ClassCart) => {
    dispatch(setCartCount((counted.classCnt ?? 0) + (counted.prductCnt ?? 0)));
    setCount(counted[own] ?? 0);
  });
  useEffect(() => {
    if (cart) tell(cart);
  }, [cart, answeredAt]);
}
