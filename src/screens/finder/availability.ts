import type { ClassPlaceRecord } from '@/api/classes';
import { YesNo } from '@/base/utils';

/** The label of a place in a list, which has room for only one: the first that applies. */
export function availabilityOf(place: Pick<ClassPlaceRecord, 'freeExprnAt' | 'resveAt' | 'beffatResveAt'>) {
  if (YesNo(place.freeExprnAt)) return '무료체험가능';
  if (YesNo(place.resveAt)) return '예약가능';
  return YesNo(place.beffatResveAt) ? '사전접수가능' : undefined;
}
