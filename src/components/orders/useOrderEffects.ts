import { useQueryClient } from '@tanstack/react-query';

import { MyClassQueryKey } from '@/api/myClasses';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { requestSetCartCount } from '@/store/shop';

/** The queries that tell of stock, cart, free places, coupons, orders or what the member has booked. */
const touched: unknown[] = [
  'ShopProduct',
  'ShopProductList',
  'ShopProductListSearch',
  'ShopCartProductList',
  'ShopCartClassList',
  'shopCartClassCategoryList',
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
  const store = useAppStore();
  const dispatch = useAppDispatch();
  return () => {
    if (store.getState().user.isLogin) void dispatch(requestSetCartCount());
    void queryClient.invalidateQueries({ predicate: ({ queryKey }) => touched.includes(queryKey[0]) });
  };
}
