import '@/base/extensions';

import { app } from '../../../backend/app';
import '../../../backend/testing';

import { getAddress, getCoord, getCoordToRegionArea, getRegionArea, validation } from './localSearch';

const control = (name: string, values: object = {}) =>
  app.request(`/control/${name}`, { method: 'POST', body: JSON.stringify(values) });
const asked = async () => {
  const log = (await (await app.request('/control/log')).json()) as { path: string; members: object }[];
  return log.map(({ path, members }) => ({ path: path.replace('/v2/local/', ''), members }));
};

const here = { latitude: 37.491, longitude: 126.9255 };
beforeEach(async () => {
  await control('reset');
  const getCurrentPosition = (done: (reading: object) => void) => done({ coords: here });
  Object.assign(globalThis, { navigator: { geolocation: { getCurrentPosition } } });
});

const both = ({ latitude, longitude }: typeof here) => ({ latitude, la: latitude, longitude, lo: longitude });

test('an address text becomes an unsaved record', async () => {
  expect(await getCoord('서울 관악구 신림로 10')).toEqual({
    ...both(here),
    adresNo: 0,
    adresNm: '',
    adres1: '서울 관악구 신림로 10',
    adres2: '',
    zipNo: '08700',
    areaCode: '1162010200',
    reprsntAt: 'N',
  });
  await expect(getCoord('없는길 3 & 5#7')).rejects.toBeUndefined();
  expect((await asked()).at(-1)?.members).toEqual({ query: '없는길 3 & 5#7' });
  const position = await getCoord('');
  expect(position).toMatchObject({ ...both(here), adres1: '' });
  expect(position).not.toHaveProperty('zipNo');
});

test('the parts of an answer may stand in different documents', async () => {
  const fetched = globalThis.fetch;
  const documents = [{ road_address: { zone_no: 12345 } }, { address: { address_name: '어딘가', x: '?', y: '37.5' } }];
  globalThis.fetch = async () => new Response(JSON.stringify({ documents }));
  const found = await getCoord('어딘가').finally(() => void (globalThis.fetch = fetched));
  expect(found).toMatchObject({ zipNo: '12345', adres1: '어딘가', la: 37.5, lo: 0 });
});

test('a place beside the roads takes its postcode from a search for its name', async () => {
  const park = { la: 37.4857, lo: 126.9202 };
  expect(await getAddress(park)).toMatchObject({
    ...both({ latitude: park.la, longitude: park.lo }),
    adres1: '서울 관악구 신림동 산 1',
    zipNo: '08800',
    areaCode: expect.stringMatching(/^\d{10}$/),
  });
  expect((await asked()).map(({ path }) => path)).toContain('search/address.json');
  expect(await getAddress()).toMatchObject({ ...both(here), adres1: '서울 관악구 신림로 10' });
  const abroad = await getAddress({ latitude: 48.85, longitude: 2.35 });
  expect(abroad).toMatchObject({ adres1: '', areaCode: '' });
  expect(abroad).not.toHaveProperty('zipNo');
});

test('a region is asked for with its parameters in order', async () => {
  expect(await getRegionArea(here)).toMatchObject({ ...both(here), adres1: '서울 관악구', zoomLevel: 0, zipNo: '' });
  expect(JSON.stringify((await asked())[0]?.members)).toBe(
    JSON.stringify({ x: '126.9255', y: '37.491', input_coord: 'WGS84', output_coord: 'WGS84', lang: 'ko' }),
  );
});

test('invalid positions are rejected without a request, and a failed request is reported', async () => {
  await expect(validation(-90, 180)).resolves.toBe(true);
  await expect(getCoordToRegionArea(91, 126)).rejects.toMatch(/Latitude/);
  await expect(getCoordToRegionArea(37, -181)).rejects.toMatch(/Longitude/);
  await expect(getAddress({})).rejects.toMatch(/Missing/);
  await expect(getAddress({ la: 37.4, lo: 0 })).rejects.toMatch(/Missing/);
  expect(await asked()).toEqual([]);
  await control('next', { path: '/v2/local/geo', status: 500 });
  await expect(getAddress(here)).rejects.toBe('Server request error');
});

test('a search without a response times out: parents wait for it with the screen covered', async () => {
  const { fetch } = globalThis;
  globalThis.fetch = () => new Promise(() => undefined);
  jest.useFakeTimers();
  try {
    const failure = expect(getCoord('서울 관악구 신림로 10')).rejects.toBe('No answer in time');
    jest.advanceTimersByTime(10_000);
    await failure;
  } finally {
    jest.useRealTimers();
    globalThis.fetch = fetch;
  }
});
