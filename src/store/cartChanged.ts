import { queryClient } from '@/api/queryClient';
import { ProductCartKey } from '@/api/stock';

import { requestSetCartCount } from './shop';
import type { AppDispatch, RootState } from './store';

/** The names of the queries that hold a part of the cart. */
const parts: unknown[] = [ProductCartKey, 'ShopCartClassList', 'shopCartClassCategoryList'];

/** For whoever adds to the cart, orders from it or deletes what lies in it: its count and an open cart ask anew. */
export const cartChanged = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!getState().user.isLogin) return;
  void dispatch(requestSetCartCount());
  void queryClient.invalidateQueries({ predicate: ({ queryKey: [name] }) => parts.includes(name) });
};
