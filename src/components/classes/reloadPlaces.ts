import { renew } from '@/api/queries';
import { emit } from '@/base/eventBus';

import { ClassRefresh } from './events';

/** After a refusal: places may have been taken meanwhile, and the screens that offer them have to know. */
export function reloadPlaces() {
  void renew('places');
  emit(ClassRefresh);
}
