import { app } from '../app';
import { nth } from '../data/helpers';
import { reset } from '../data/tables';

beforeEach(reset);

const ask = async (path: string, query: object, Authorization = 'KakaoAK 0123') => {
  const answer = await app.request(`/v2/local/${path}?${new URLSearchParams(query as Record<string, string>)}`, {
    headers: { Authorization },
  });
  return answer.ok ? answer.json() : answer.status;
};
const choices = async (query: string) => {
  const answer = await app.request(`/page/postcode/addresses?${new URLSearchParams({ query })}`);
  return (await answer.json()) as { list: { address: string; zonecode: string }[]; isWhole: boolean };
};

test('the local search finds the addresses of the postcode search, except the one that is too new', async () => {
  for (const query of ['신림로 10', '별빛로 12', '제주', '방학로', '화신로', '고양시청로', '세종']) {
    const { address, zonecode } = nth((await choices(query)).list, 0);
    expect(zonecode).toMatch(/^\d{5}$/);
    expect(await ask('search/address.json', { query: address })).toMatchObject({
      documents: [{ address: { address_name: address }, road_address: { zone_no: zonecode } }],
    });
  }
  const { address } = nth((await choices('새내로 1')).list, 0);
  expect(await ask('search/address.json', { query: address })).toEqual({ documents: [] });
});

test('the exact house number comes first, and a shortened list is marked as such', async () => {
  const { list, isWhole } = await choices('관악구 은하대로 2');
  expect(list[0]?.address).toBe('서울 관악구 은하대로 2');
  expect(isWhole).toBe(false);
  expect(await choices(' ')).toEqual({ list: [], isWhole: true });
});

test.each([
  ['on a street', '37.491', '126.9255', { address: { address_name: '서울 관악구 신림로 10' }, road_address: {} }],
  ['in a park', '37.4857', '126.9202', { address: { address_name: '서울 관악구 신림동 산 1' }, road_address: null }],
  ['on the river', '37.50865', '126.9255', undefined],
  ['abroad', '48.85', '2.35', undefined],
])('the address of a position %s', async (_, y, x, document) => {
  expect(await ask('geo/coord2address.json', { x, y })).toMatchObject({ documents: document ? [document] : [] });
});

test.each([
  ['without a key', { query: '신림로' }, '', 401],
  ['without a text', {}, undefined, 400],
])('a search %s is refused', async (_, query, key, status) => {
  expect(await ask('search/address.json', query, key)).toBe(status);
  expect(await ask('geo/coord2address.json', { x: 'x', y: '37' }, key)).toBe(status);
});
