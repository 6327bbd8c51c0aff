import { ask, tokenOf } from '../ask';
import { db, reset } from '../data/tables';

beforeEach(reset);

type Address = { adresNo: number; adresNm: string; reprsntAt: string };
const addresses = async (mberNo: number) => (await ask('GET /v1/adres/list', {}, tokenOf(mberNo))).body as Address[];
const home = { adresNo: 0, adresNm: '새집', adres1: '서울 관악구 봉천로 1', adres2: '', la: 37.49, lo: 126.92 };

test('a member has at most one representative address', async () => {
  const token = tokenOf(1001);
  await ask('POST /v1/adres/save', { ...home, reprsntAt: 'Y', selected: true }, token);
  const marked = (await addresses(1001)).filter((address) => address.reprsntAt === 'Y');
  expect(marked).toMatchObject([{ adresNm: '새집', adresNo: 90001 }]);
  expect(await ask('POST /v1/adres/save', { ...home, reprsntAt: 'N' }, token)).toMatchObject({
    code: 400,
    message: '이미 등록된 주소입니다.',
  });
  expect((await ask('POST /v1/adres/delete', marked[0], token)).code).toBe(400);
  await ask('POST /v1/adres/modify', { ...(await addresses(1001))[1], reprsntAt: 'Y' }, token);
  expect((await ask('POST /v1/adres/delete', marked[0], token)).status).toBe(200);
  expect(await addresses(1001)).toHaveLength(3);
});

test('nobody reads or changes what belongs to another member', async () => {
  const stranger = tokenOf(1004);
  const own = JSON.stringify([db.addresses, db.referrals, db.blocks, db.notifications, db.consents]);
  expect(await addresses(1004)).toEqual([]);
  for (const call of ['modify', 'delete', 'reprsnt-modify'] as const) {
    expect((await ask(`POST /v1/adres/${call}`, { ...home, adresNo: 1, reprsntAt: 'N' }, stranger)).code).toBe(400);
  }
  await ask('POST /v1/bbs/unblock-mber', { trgetMberNo: 1108 }, stranger);
  expect((await ask('GET /v1/certify/ntficn-list', {}, stranger)).body).toMatchObject({ list: [], isLastPage: true });
  expect((await ask('POST /v1/on/mber/new-pwd', { mberId: 'parent@yelu.test', pwd: 'Another1!' }, stranger)).code).toBe(
    601,
  );
  expect(JSON.stringify([db.addresses, db.referrals, db.blocks, db.notifications, db.consents])).toBe(own);
});

test('notifications count as read after they were listed', async () => {
  const token = tokenOf(1001);
  const list = () => ask('GET /v1/certify/ntficn-list', { pageNum: '1', pageSize: '5' }, token);
  const unread = async () => (await ask('GET /v1/certify/ntficn-cnt', {}, token)).body;
  expect(await unread()).toEqual({ readNotCount: 8 });
  expect((await list()).body).toMatchObject({ list: Array(5).fill({ recptnAt: 'N' }), isLastPage: false });
  expect(await unread()).toEqual({ readNotCount: 3 });
  expect((await list()).body).toMatchObject({ list: Array(5).fill({ recptnAt: 'Y' }) });
});

test.each([
  [1001, '77', '존재하지 않는 추천 코드입니다.'],
  [1001, '1001', '본인의 추천 코드는 등록할 수 없습니다.'],
  [1001, '1101', '이미 등록된 추천 코드입니다.'],
  [1003, '1001', '추천 코드는 10개까지만 등록됩니다.'],
])('member %i cannot enter the referral code %s', async (mberNo, recomendMberNo, message) => {
  expect(await ask('POST /v1/mypage/myRecomend-save', { recomendMberNo }, tokenOf(mberNo))).toMatchObject({
    code: 400,
    message,
  });
});

test('each list only has its own kind of consents', async () => {
  const token = tokenOf(1001);
  await ask('POST /v1/on/mber/push-setup', { stplatSvoList: [{ agreeManageNo: 33, agreeAt: 'Y' }] }, token);
  expect((await ask('GET /v1/on/mber/push-setup-list', {}, token)).body).toMatchObject(Array(3).fill({ agreeAt: 'Y' }));
  expect((await ask('GET /v1/on/mber/advrts-setup-list', {}, token)).body).toMatchObject([{ agreeManageNo: 21 }]);
  // The terms of joining can't be taken back here.
  const joining = { stplatSvoList: [{ agreeManageNo: 11, agreeAt: 'N' }] };
  expect((await ask('POST /v1/on/mber/push-setup', joining, token)).code).toBe(400);
});

test.each(['99999999', '19900230', '18991231', '20991231', '1990', ''])(
  'the birth date "%s" is not saved',
  async (brthdy) => {
    const token = tokenOf(1001);
    const save = (values: object) => ask('POST /v1/on/mber/new-brthdy', values, token);
    expect(await save({ brthdy })).toMatchObject({ code: 400, message: '생년월일을 바르게 입력해 주세요.' });
    expect((await ask('GET /v1/on/mber/info', {}, token)).body).toMatchObject({ brthdy: '19900102' });
    expect((await save({ brthdy: '19920229' })).status).toBe(200);
  },
);
