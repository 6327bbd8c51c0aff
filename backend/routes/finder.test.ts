/*
 * Checks the searches for places and teachers, the times in a category, hearts and reviews against
 * the freshly reset tables. `places` adds one home position to each query, and a test overrides it
 * by sending the same fields. The expected totals are counts of the sample rows, so adding a
 * place, teacher or review there can change them.
 */
import { ask, tokenOf } from '../ask';
import { reset } from '../data/tables';

beforeEach(reset);

const home = { la: '37.4910', lo: '126.9255', pageNum: '1', pageSize: '100' };
type Found = { list: { bcncNo: number; bcncNm: string; distanceCnvr: string }[]; classPlaceTotal: number };
const places = async (query: object) =>
  (await ask('GET /v1/ylsearch/class-place-list', { ...home, ...query })).body as Found;

test('places around a position are sorted by distance, without those far away', async () => {
  const { list, classPlaceTotal } = await places({ srchTy: 'M' });
  expect(classPlaceTotal).toBe(49);
  // Place 110 lies more than 3 km from the home position, the limit of an `M` search.
  expect(list.map((place) => place.bcncNo)).not.toContain(110);
  // `parseFloat` stops at the unit, so `1.2km` becomes 1.2. The page size of 100 brings all 49
  // places into the comparison.
  const distances = list.map((place) => parseFloat(place.distanceCnvr));
  expect(distances).toEqual([...distances].sort((one, other) => one - other));
});

// Each row has a title, a query and the expected total. `S` searches anywhere, `M` only around the
// position. The row with `bcncNo` and `resveAt` sends fields of a returned place, and gets the
// same 49 as a search without them.
test.each([
  ['a name anywhere', { srchTy: 'S', srchwrd: '고양' }, 1],
  ['no match', { srchTy: 'S', srchwrd: '사당' }, 0],
  ['kinds', { srchTy: 'S', placeTy: 'EX01,EX02' }, 6],
  ['free trials', { srchTy: 'S', resveTy: 'RS03' }, 2],
  ['an area', { srchTy: 'S', searchAreaCode: '41280' }, 1],
  [
    'a place as the position, whose other fields are not used as filters',
    { srchTy: 'M', bcncNo: '101', resveAt: 'Y' },
    49,
  ],
  ['far from everything', { srchTy: 'M', la: '37.4', lo: '126.9' }, 0],
])('a search by %s', async (_, query, total) => {
  expect((await places(query)).classPlaceTotal).toBe(total);
});

test('teachers are found by word, place and without a position', async () => {
  const total = async (query: object) =>
    ((await ask('GET /v1/ylsearch/instrctr-list', query)).body as { classInstrctrTotal: number }).classInstrctrTotal;
  // Without a position or filter, teachers who have no place count too. The next search has a
  // position, which leaves only teachers with a place nearby.
  expect(await total({})).toBe(34);
  expect(await total({ srchTy: 'M', ...home })).toBe(31);
  expect(await total({ srchTy: 'S', srchwrd: '콩콩' })).toBe(1);
  expect(await total({ srchTy: 'S', searchAreaCode: '41280' })).toBe(2);
});

test('a category lists its teachers with their times', async () => {
  const { body } = await ask('GET /v1/ylsearch/class-detail', { ctgryNo: '1', bcncNo: '101', bplcTy1: 'BP01' });
  const { instrctrList } = body as { instrctrList: object[] };
  expect(instrctrList).toMatchObject([
    { instrctrNo: 201, curriculumAt: 'Y', instrctrTime: { classDay: '월', classBeginDe: expect.any(String) } },
    { instrctrNo: 202, curriculumAt: 'Y', instrctrTime: { classDe: expect.any(String) } },
    { instrctrNo: 203, curriculumAt: 'N' },
  ]);
  // `toMatchObject` ignores extra fields, so the missing start date of a class on a single day
  // needs its own check.
  expect(instrctrList[1]).not.toHaveProperty('instrctrTime.classBeginDe');
});

test('only the member herself sees her heart on a place, and a second one does not count', async () => {
  const token = tokenOf(1004);
  const detail = async (asking = '') =>
    (await ask('GET /v1/ylsearch/class-place-detail', { bcncNo: '101' }, asking)).body as { pickCnt: number };
  const { pickCnt } = await detail();
  // The second round saves the same heart again, and the count must stay one above the start.
  for (let i = 0; i < 2; i += 1) {
    await ask('POST /v1/certify/pick-save', { isPick: true, pickId: 101, pickTy: 'B' }, token);
    expect(await detail(token)).toMatchObject({ pickAt: 'Y', pickCnt: pickCnt + 1 });
  }
  expect(await detail(tokenOf(1001))).toMatchObject({ pickAt: 'N' });
  expect(await detail()).toMatchObject({ pickAt: 'N' });
  // The id is a string this time, and must still remove the heart that was saved with the number
  // 101.
  await ask('POST /v1/certify/pick-save', { isPick: false, pickId: '101', pickTy: 'B' }, token);
  expect(await detail(token)).toMatchObject({ pickAt: 'N', pickCnt });
});

test('reviews of a place and of a teacher', async () => {
  const reviews = async (of: object) =>
    (await ask('POST /v1/ylsearch/my-bcnc-review-list', { ...of, pageNum: 1, pageSize: 10 })).body;
  // The total counts all reviews, while the list holds one page. The key `0` checks the first
  // review of that page.
  expect(await reviews({ bcncNo: 101 })).toMatchObject({
    myReviewCnt: 23,
    pagelist: { list: { length: 10, 0: { reviewNo: 4023, reviewOptList: { length: 8 } } }, isLastPage: false },
  });
  expect(await reviews({ instrctrNo: 201 })).toMatchObject({ myReviewCnt: 25 });
});
