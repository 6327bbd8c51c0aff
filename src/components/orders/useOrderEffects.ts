import { cartChanged } from '@/store/cartChanged';
import { useAppDispatch } from '@/store/hooks';

/** What follows an order that was paid or cancelled: every screen that shows a part of it asks anew. */
export function useOrderEffects() {
  const dispatch = useAppDispatch();
  return () => dispatch(cartChanged('stock', 'places', 'orders', 'bookings', 'coupons'));
}
