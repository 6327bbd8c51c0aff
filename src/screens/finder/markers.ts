import type { ClassPlaceRecord } from '@/api/classes';

export type MapPosition = { latitude: number; longitude: number };

/** In degrees. */
const TOLERANCE = 0.0005;

const near = (one: number, other: number) =>
  Boolean(one && other) && other - TOLERANCE <= one && one <= other + TOLERANCE;

export const isAt = ({ latitude, longitude }: Partial<MapPosition>, { la, lo }: Pick<ClassPlaceRecord, 'la' | 'lo'>) =>
  near(latitude ?? 0, la) && near(longitude ?? 0, lo);

/** What a map reports about a pressed pin. */
export type PressedPin = MapPosition & Partial<Pick<ClassPlaceRecord, 'bcncNo'>>;

/** The place of a pressed pin. If the pin has no number, it is the first place at its position. */
export const placeAt = (pin: PressedPin, places: readonly ClassPlaceRecord[] = []) =>
  places.find((place) => (pin.bcncNo ? String(place.bcncNo) === String(pin.bcncNo) : isAt(pin, place)));

export const titleOf = ({ bcncNm, adres1 }: ClassPlaceRecord) => bcncNm || adres1 || '';
