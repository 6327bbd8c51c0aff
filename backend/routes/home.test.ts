/*
 * Tests the calls of the home tab through `ask`, as the application would send them: interests,
 * unpaid fees, notices, events, votes and missions. Some tests first change a row directly in the
 * tables to set up a case, then look at the answers. The expected numbers rest on the sample rows
 * that `reset` restores, so a change to those rows can break tests here.
 */
import { ask, tokenOf } from '../ask';
import { find } from '../data/helpers';
import { db, reset } from '../data/tables';

// The tests write to shared tables, so without this a vote or a mission step would carry over into
// the next test.
beforeEach(reset);

test('interests count as missing until a valid birth date and at least one choice are saved', async () => {
  const token = tokenOf(1007);
  const check = async () => (await ask('GET /v1/on/mber/intrst-check', {}, token)).body;
  const save = (brthdy: string, agreeAt: string, intrstCd = 'IN03') =>
    ask('POST /v1/on/mber/intrst-add', { brthdy, intrstSvoList: [{ intrstCd, agreeAt }] }, token);
  // `toEqual` allows no further keys with a value, so this also proves that `intrstAddAt` is
  // missing before the first save.
  expect(await check()).toEqual({
    stplatRvoList: Array(2).fill({ agreeSj: expect.any(String), agreeDc: expect.any(String) }),
  });
  // In turn: a day that does not exist (30 February), an incomplete date, no interest chosen, and
  // an unknown code. The array starts all four calls at once, which does no harm because none of
  // them may change the member.
  for (const refused of [
    save('19900230', 'Y'),
    save('1990', 'Y'),
    save('19900228', 'N'),
    save('19900228', 'Y', 'IN99'),
  ]) {
    expect((await refused).code).toBe(400);
  }
  expect(await check()).not.toHaveProperty('intrstAddAt');
  await save('19900228', 'Y');
  expect(await check()).toHaveProperty('intrstAddAt', 'Y');
  expect(find(db.members, 'mberNo', 1007)).toMatchObject({ brthdy: '19900228', intrst: { IN03: 'Y' } });
});

test('unpaid fees are those of classes that still run', async () => {
  const unpaid = async (mberNo: number) =>
    (await ask('GET /v1/tchaid/tchaid-nopay-at-get', {}, tokenOf(mberNo))).body as object[];
  // Arrays must match in length too, so these three are all the unpaid classes of the member.
  expect(await unpaid(1001)).toMatchObject([
    { classNo: 8101, schdulNo: 81011, tchaidPc: 35000, classDay: '월', chldrnList: [{ chldrnNo: 501 }] },
    { classNo: 8108, tchaidPc: 1000 },
    { classNo: 8109, tchaidPc: 999 },
  ]);
  // With this state the enrolment drops out of the list, leaving two of three.
  find(db.fees, 'orderId', 'T3001')!.resveSttus = 'RE01';
  expect(await unpaid(1001)).toHaveLength(2);
  expect(await unpaid(1002)).toEqual([]);
  const registered = async (mberNo: number) => (await ask('GET /v1/my/my-regist-class-at', {}, tokenOf(mberNo))).body;
  expect([await registered(1002), await registered(1008)]).toEqual([false, true]);
});

test('pinned notices come first, and events are listed by their state', async () => {
  // Pins an old notice. It has to come after 24, which is pinned and newer, but before 23, the
  // newest of those not pinned.
  find(db.notices, 'noticeNo', 3)!.upendExpsrAt = 'Y';
  const notices = (await ask('GET /v1/notice/get-list', { pageNum: '1', pageSize: '3' })).body as { list: object[] };
  expect(notices.list).toMatchObject([{ noticeNo: 24, fileAt: 'Y' }, { noticeNo: 3 }, { noticeNo: 23, fileAt: 'N' }]);

  const events = async (eventStep: string, bcncId = '') => {
    const { body } = await ask('GET /v1/etc/event-list', { eventStep, bcncId });
    return (body as { eventList: { list: { eventNo: number }[] } }).eventList.list.map(({ eventNo }) => eventNo);
  };
  expect(await events('ING')).toEqual([123, 60, 61, 62, 63]);
  expect(await events('ING', 'YL101')).toEqual([61, 62]);
  expect([await events('DONE'), await events('WIN')]).toEqual([[58, 59], [57]]);
  // Event 57 is listed under WIN, yet is found with the step ING: the detail call goes by the
  // number alone.
  expect((await ask('GET /v1/etc/event-detail', { eventStep: 'ING', eventNo: '57' })).body).toHaveProperty('eventCn');
});

test('each member can vote once', async () => {
  const token = tokenOf(1001);
  // An empty token asks as a visitor, who has not voted even after the member has.
  const voted = async (as = token) => (await ask('POST /v1/etc/event-vote-check', { eventNo: 60 }, as)).body;
  const vote = (answer: string) => ask('POST /v1/etc/event-vote-save', { eventNo: 60, answer }, token);
  // 13 is just above the highest answer, 12. The check after it proves that a refused vote is not
  // stored.
  expect((await vote('13')).code).toBe(400);
  expect(await voted()).toBe(false);
  expect((await vote('12')).status).toBe(200);
  expect((await vote('3')).code).toBe(400);
  expect([await voted(), await voted('')]).toEqual([true, false]);
});

test('a mission is complete after its last step, and a sorted list then shows it first', async () => {
  const token = tokenOf(1001);
  const missions = async (sortAt: string) =>
    (await ask('GET /v1/misn/result-list', { sortAt }, token)).body as { misnId: string; userComptAt: string }[];
  const step = () => ask('POST /v1/misn/save', { misnId: 'MISN08' }, token);
  for (let i = 0; i < 4; i++) await step();
  // The mission needs five steps, so four leave it open. Unsorted, it stands at index 7, its place
  // in the table.
  expect((await missions('N'))[7]).toMatchObject({ misnId: 'MISN08', userIngCnt: 4, userComptAt: 'N' });
  await step();
  // Complete missions keep their table order among themselves, so MISN08 comes fourth, and MISN01
  // is the first open one.
  expect((await missions('Y')).slice(0, 5).map(({ misnId }) => misnId)).toEqual([
    'MISN03',
    'MISN06',
    'MISN07',
    'MISN08',
    'MISN01',
  ]);
});
