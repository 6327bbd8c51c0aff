import type { AddressRecord } from '@/api/types';
import { toQueryString } from '@/base/extensions';
import { withTimeout } from '@/base/withTimeout';
import { LocalSearchConfig } from '@/base/settings';
import { getPosition } from '@/platform/position';

type Documents<Entry> = { documents?: Entry[] };
type AddressDocument = {
  address?: { address_name?: string; b_code?: string; x?: string; y?: string } | null;
  road_address?: { zone_no?: string | number | null } | null;
};
type RegionDocument = { region_type: 'B' | 'H'; code?: string; address_name?: string; x?: number; y?: number };

export type AddressAnswer = Documents<AddressDocument>;
export type RegionAnswer = Documents<RegionDocument>;

/** A position with the map's names or with the server's. A coordinate of 0 counts as missing. */
export type Spot = Partial<Pick<AddressRecord, 'latitude' | 'longitude' | 'la' | 'lo'>>;

/** The path with the members of `params` as its query. */
export const makeRequestURL = (path: string, params: Record<string, string | number> = {}) =>
  Object.keys(params).length ? path + toQueryString(params) : path;

/** Short, as the screen is covered while a parent waits for the search. */
const TIMEOUT = 10_000;

/** Calls the map provider's local search directly, without the session of our own service. */
export async function requestDaumAPI<Answer>(path: string): Promise<Answer> {
  const headers = { Accept: 'application/json', Authorization: `KakaoAK ${LocalSearchConfig.key}` };
  const ask = async () => {
    const answer = await fetch(`${LocalSearchConfig.origin}/v2/local/${path}`, { headers });
    if (answer.status !== 200) throw 'Server request error';
    return (await answer.json()) as Answer;
  };
  // Aborting the request isn't enough: an iPhone goes on waiting for a response that broke off in the middle.
  const answer = await withTimeout(ask(), TIMEOUT);
  if (!answer) throw 'No answer in time';
  return answer;
}

/** Rejects coordinates that can't be looked up. */
export async function validation(latitude?: number | null, longitude?: number | null) {
  if (!latitude || !longitude) throw 'Missing coordinates';
  if (latitude < -90 || latitude > 90) throw 'Latitude out of range';
  if (longitude < -180 || longitude > 180) throw 'Longitude out of range';
  return true;
}

export const getAddressToCoord = (query: string) =>
  requestDaumAPI<AddressAnswer>(makeRequestURL('search/address.json', { query }));

export async function getCoordToAddress(y: number, x: number, input_coord = 'WGS84') {
  await validation(y, x);
  return requestDaumAPI<AddressAnswer>(makeRequestURL('geo/coord2address.json', { x, y, input_coord }));
}

export async function getCoordToRegionArea(
  y: number,
  x: number,
  input_coord = 'WGS84',
  output_coord = 'WGS84',
  lang = 'ko',
) {
  await validation(y, x);
  const params = { x, y, input_coord, output_coord, lang };
  return requestDaumAPI<RegionAnswer>(makeRequestURL('geo/coord2regioncode.json', params));
}

/** @public */
export async function transCoord(y: number, x: number, input_coord = 'WGS84', output_coord = 'WGS84') {
  await validation(y, x);
  return requestDaumAPI<Documents<{ x: number; y: number }>>(
    makeRequestURL('geo/transcoord.json', { x, y, input_coord, output_coord }),
  );
}

const devicePosition = (timeout: number) => getPosition({ maximumAge: 1000, timeout });

/** The parts of an address may come in different documents: the first one that has the part counts. */
const parcelOf = (answer: AddressAnswer) => answer.documents?.find(({ address }) => address)?.address;
const roadOf = (answer: AddressAnswer) => answer.documents?.find(({ road_address }) => road_address)?.road_address;
const zipOf = (answer: AddressAnswer) => {
  const zone = roadOf(answer)?.zone_no;
  return zone === undefined || zone === null ? {} : { zipNo: String(zone) };
};

/** A record that isn't saved yet, with both pairs of coordinates. */
const unsaved = (latitude: number, longitude: number) =>
  ({
    adres2: '',
    adresNo: 0,
    adresNm: '',
    la: latitude,
    latitude,
    lo: longitude,
    longitude,
    reprsntAt: 'N',
  }) as const;

async function positionAsAnswer(): Promise<AddressAnswer> {
  const { latitude, longitude } = await devicePosition(3000);
  return { documents: [{ address: { address_name: '', x: String(longitude), y: String(latitude) } }] };
}

/** Turns an address text into a record. Without a text the record has the phone's position and an empty address. */
export async function getCoord(text?: string): Promise<AddressRecord> {
  const answer = text ? await getAddressToCoord(text) : await positionAsAnswer();
  if (!answer.documents?.length) return Promise.reject();
  const parcel = parcelOf(answer);
  return {
    ...unsaved(Number.parseNumber(parcel?.y) || 0, Number.parseNumber(parcel?.x) || 0),
    areaCode: parcel?.b_code,
    adres1: parcel?.address_name,
    ...zipOf(answer),
  };
}

/** The address at a position, or at the phone's position. `adres1` is empty if there is no address. */
export async function getAddress(position?: Spot): Promise<AddressRecord> {
  const { latitude, longitude, la, lo }: Spot = position ?? (await devicePosition(10000));
  const [y, x] = [latitude || la || 0, longitude || lo || 0];
  const [found, region] = await Promise.all([getCoordToAddress(y, x), getCoordToRegionArea(y, x)]);
  // Only road addresses have a postcode. For a place beside the roads, a search for its name may find one.
  const name = found.documents?.find(({ address }) => address?.address_name)?.address?.address_name;
  const answer = !roadOf(found) && name ? await getAddressToCoord(name) : found;
  return {
    ...unsaved(y, x),
    areaCode: region.documents?.find(({ region_type }) => region_type === 'B')?.code ?? '',
    adres1: parcelOf(answer)?.address_name ?? '',
    ...zipOf(answer),
  };
}

/** The administrative district at a position, or at the phone's position. No screen uses it. @public */
export async function getRegionArea(position?: Spot) {
  const { latitude, longitude } = position ?? (await devicePosition(3000));
  const { documents } = await getCoordToRegionArea(latitude ?? 0, longitude ?? 0);
  const district = documents?.find(({ region_type }) => region_type === 'H');
  return {
    ...unsaved(district?.y || latitude || 0, district?.x || longitude || 0),
    areaCode: district?.code ?? '',
    adres1: district?.address_name ?? '',
    zoomLevel: 0,
    zipNo: '',
  };
}
