import { useQueryClient } from '@tanstack/react-query';

import { MyClassQueryKey } from '@/api/myClasses';
import { cartChanged } from '@/store/cartChanged';
import { useAppDispatch } from '@/store/hooks';

/** The queries that tell of stock, free places, coupons, orders or what the member has booked. */
const touched: unknown[] = [
  'ShopProduct',
  'ShopProductList',
  'ShopProductListSearch',
  'DroperClassList',
  'ReservationDetail',
  'MyCouponList',
  'MyShopOrderList',
  'MyShopOrder',
  'MyClassOrderList',
  'MyClassOrder',
  'MyClassInfoDetail',
  'MyTeachingAisPaymentList',
  'getMyUnPaidList',
  'getMyRegisterClassCheck',
  MyClassQueryKey,
];

/** What follows an order that was paid or cancelled: every screen that shows a part of it asks anew. */
export function useOrderEffects() {
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(cartChanged());
    void queryClient.invalidateQueries({ predicate: ({ queryKey }) => touched.includes(queryKey[0]) });
  };
}
