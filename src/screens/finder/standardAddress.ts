import type { ClassPlaceRecord } from '@/api/classes';
import type { AddressRecord } from '@/api/types';

import type { MapPosition } from './markers';

/** The address that lists and the map are shown around. It always has `latitude` and `longitude`, which maps need. */
export type StandardAddress = AddressRecord & MapPosition;

/** A coordinate of 0 counts as missing. */
export const toStandard = (address: AddressRecord): StandardAddress => ({
  ...address,
  latitude: address.latitude || address.la,
  longitude: address.longitude || address.lo,
});

/** Lets the map be shown around a class place. */
export const addressOfPlace = ({ adres1, la, lo }: ClassPlaceRecord): StandardAddress => ({
  adresNo: 0,
  adresNm: '',
  adres1,
  la,
  lo,
  latitude: la,
  longitude: lo,
  reprsntAt: 'N',
});

/** Leaves out the province or city, which parents know anyway. */
export const shortAddress = (address: Pick<AddressRecord, 'adres1'> | undefined) =>
  (address?.adres1 ?? '').split(' ').slice(1).join(' ');

/** In degrees. */
const FAR = 0.003;

/** Whether the map was moved so little that the places around the address are still the right ones. */
export function isNear(centre: MapPosition | undefined, address: Partial<MapPosition> | undefined) {
  if (!centre?.latitude || !centre.longitude || !address?.latitude || !address.longitude) return false;
  return Math.abs(centre.latitude - address.latitude) < FAR && Math.abs(centre.longitude - address.longitude) < FAR;
}
