import type { PagedList } from '@/api/types';
import type { TubeRecord } from '@/api/tube';

import { ask, tokenOf } from '../ask';
import { day } from '../data/helpers';
import { reset } from '../data/tables';

beforeEach(reset);

const videos = async (query: object) =>
  (
    (await ask('GET /v1/tube/ctgry', { pageNum: '1', pageSize: '20', ...query })).body as {
      tubeList: PagedList<TubeRecord>;
    }
  ).tubeList;

test.each([
  ['a category', { ctgryCode: 'V1' }, 25, 1],
  ['an empty category', { ctgryCode: 'V3' }, 0, undefined],
  ['a word', { searchKeyword: '율동', sort: 'alphabet' }, 12, 26],
  ['a semester and a year', { ctgryCode: 'SEMSTR', semstr: '1', yearSet: day().slice(0, 4) }, 3, 38],
  ['no word at all', { searchKeyword: '' }, 49, 1],
])('videos are found by %s', async (_, query, total, first) => {
  const found = await videos(query);
  expect([found.total, found.list[0]?.tubeNo]).toEqual([total, first]);
});

test('each view counts when videos are sorted by popularity', async () => {
  const order = async () => (await videos({ sort: 'favorite' })).list.map((video) => video.tubeNo);
  const [first, second] = await order();
  for (let i = 0; i < 40; i += 1) await ask('GET /v1/tube/rdcnt', { tubeNo: String(second) });
  expect((await order()).slice(0, 2)).toEqual([second, first]);
});

test('the main page and the suggestions', async () => {
  expect((await ask('GET /v1/tube/main')).body).toMatchObject({
    ctgryList: { length: 4 },
    tubeList: [{ tubeList: { length: 6 } }, { tubeList: { length: 4 } }, { codeNm: '이야기' }],
  });
  const suggest = async (srchWrd: string) =>
    (await ask('POST /v1/common/comm/auto-word', { srchTy: 'TUBE', srchWrd })).body;
  expect(await suggest('율동')).toHaveLength(10);
  expect(await suggest('자장가')).toEqual([]);
});

test('a playlist keeps its order, has no video twice, and belongs to its member', async () => {
  const list = async (mberNo = 1001) =>
    ((await ask('GET /v1/tube/pick-list', {}, tokenOf(mberNo))).body as TubeRecord[]).map((video) => video.tubeNo);
  const change = async (name: 'set' | 'del', tubeNo: unknown[], mberNo = 1001) => {
    const answer = await ask(`POST /v1/tube/pick-${name}`, { tubeNo }, tokenOf(mberNo));
    return answer.body ?? answer.code;
  };
  expect(await change('set', ['5', 1, 5])).toBe(true);
  expect(await change('set', [5])).toBe(false);
  expect(await change('set', [6, 999])).toBe(400);
  expect(await list()).toEqual([3, 1, 26, 5]);
  expect(await change('del', [3], 1004)).toBe(false);
  expect(await change('del', [3, '26'])).toBe(true);
  expect([await list(), await list(1002)]).toEqual([[1, 5], []]);
});
