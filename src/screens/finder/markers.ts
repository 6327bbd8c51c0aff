import type { ClassPlaceRecord } from '@/api/classes';

import type { MapPosition } from './events';

/** In degrees. */
const TOLERANCE = 0.0005;

const near = (one: number, other: number) =>
  Boolean(one && other) && other - TOLERANCE <= one && one <= other + TOLERANCE;

/** The place of a pressed pin: the first one that lies there. */
export const placeAt = ({ latitude, longitude }: MapPosition, places: readonly ClassPlaceRecord[] = []) =>
  places.find(({ la, lo }) => near(latitude, la) && near(longitude, lo));

export const titleOf = ({ bcncNm, adres1 }: ClassPlaceRecord) => bcncNm || adres1 || '';
