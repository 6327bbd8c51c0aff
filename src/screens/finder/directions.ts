import type { ClassPlaceDetailRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';
import { MapStorePages } from '@/base/settings';
import { openAddress } from '@/platform/openAddress';
import { OS } from '@/platform/system';

import { isAt } from './markers';

type Place = Pick<ClassPlaceDetailRecord, 'la' | 'lo'> &
  Partial<Pick<ClassPlaceDetailRecord, 'latitude' | 'longitude'>>;

/**
 * The link to directions by car in the map application. Without a start the application uses the phone's position. That
 * is also right if `from` is the place itself, as after the map was shown around it.
 */
export function directionsUrl(place: Place, from?: AddressRecord) {
  const end = { la: place.la || place.latitude || 0, lo: place.lo || place.longitude || 0 };
  const start = from?.latitude && from.longitude && !isAt(from, end) ? `sp=${from.latitude},${from.longitude}&` : '';
  return `kakaomap://route?${start}ep=${end.la},${end.lo}&by=CAR`;
}

/** Opens the directions, or the store's page if the map application isn't installed. */
export async function openDirections(place: Place, from?: AddressRecord) {
  if (!(await openAddress(directionsUrl(place, from)))) await openAddress(MapStorePages[OS]);
}
