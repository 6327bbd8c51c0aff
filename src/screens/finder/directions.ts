import type { ClassPlaceDetailRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';
import { MapStorePages } from '@/base/settings';
import { openAddress } from '@/platform/openAddress';
import { OS } from '@/platform/system';

import { isAt } from './markers';

type Place = Pick<ClassPlaceDetailRecord, 'la' | 'lo'> &
  Partial<Pick<ClassPlaceDetailRecord, 'latitude' | 'longitude'>>;

/**
 * A way by car in the map application. Without a start the application takes where the phone is, as it does when the map
 * was shown around the place itself.
 */
export function directionsAddress(place: Place, from?: AddressRecord) {
  const end = { la: place.la || place.latitude || 0, lo: place.lo || place.longitude || 0 };
  const start = from?.latitude && from.longitude && !isAt(from, end) ? `sp=${from.latitude},${from.longitude}&` : '';
  return `kakaomap://route?${start}ep=${end.la},${end.lo}&by=CAR`;
}

/** Shows the way; without the map application, where that can be had. */
export async function openDirections(place: Place, from?: AddressRecord) {
  if (!(await openAddress(directionsAddress(place, from)))) await openAddress(MapStorePages[OS]);
}
