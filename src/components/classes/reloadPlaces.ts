import { queryClient } from '@/api/queryClient';
import { emit } from '@/base/eventBus';

import { ClassRefresh } from './events';

/** After a refusal: places may have been taken meanwhile, and the screens that offer them have to know. */
export function reloadPlaces() {
  emit(ClassRefresh);
  void queryClient.invalidateQueries({
    predicate: ({ queryKey: [name] }) => name === 'ReservationDetail' || name === 'ShopCartClassList',
  });
}
