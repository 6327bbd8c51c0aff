import { renew, type Topic } from '@/api/queries';

import { requestSetCartCount } from './shop';
import type { AppDispatch, RootState } from './store';

/** For whoever adds to the cart, orders from it or deletes what lies in it; `others`: what else that has changed. */
export const cartChanged =
  (...others: Topic[]) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (getState().user.isLogin) void dispatch(requestSetCartCount());
    void renew('cart', ...others);
  };
