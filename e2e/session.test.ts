import { strictEqual as equal, doesNotMatch, match } from 'node:assert';

import type { Page } from 'playwright-core';

import { becomes, button, dismiss, field, isAt, open, press, signIn, tap, text } from './steps';
import { walk, type Walk } from './walk';

/** The id, nickname, name, phone and password of parent@yelu.test. */
const personalData = /parent|옐루맘|김옐루|01011110001|Yelu2580/;

/** Collects every address that the browser shows. */
function watchAddresses(page: Page) {
  const seen = new Set<string>();
  page.on('framenavigated', (frame) => frame === page.mainFrame() && seen.add(decodeURIComponent(frame.url())));
  return seen;
}

const pickedHeart = (page: Page) => page.locator('[aria-label="찜"][aria-pressed=true]');

/** Everything that the browser has stored for the page. */
const stored = (page: Page) =>
  page.evaluate(async () => {
    const databases = await indexedDB.databases();
    return JSON.stringify([{ ...localStorage }, { ...sessionStorage }, document.cookie, history.state, databases]);
  });

walk('a guest signs in and is where she was; a reload keeps her signed in, a sign-out keeps nothing', async (steps) => {
  const { page, address } = steps;
  const addresses = watchAddresses(page);
  await open(page, address, { at: '/ShopProductDetail/1001' });
  await press(page, '찜');
  await dismiss(page, '로그인을 해주세요.');
  await page.waitForURL('**/Login');
  await signIn(page);
  await page.waitForURL('**/ShopProductDetail/1001');
  await press(page, '찜');
  await pickedHeart(page).waitFor();

  await page.reload();
  await pickedHeart(page).waitFor();
  // The covered home tab counts the notifications for its bell: once after the sign-in and once after the reload.
  await becomes(async () => (await steps.calls('ntficn-cnt')).length, 2);
  const { accessToken, refreshToken } = JSON.parse((await page.evaluate(() => localStorage.getItem('auth')))!) as {
    accessToken: string;
    refreshToken: string;
  };

  // These screens load her personal data.
  for (const at of ['/UserInfoManagement', '/AddressManagement', '/SettingApp']) {
    await page.goto(address + at);
    await page.waitForFunction((name) => location.pathname === name, at);
  }
  match(await stored(page), personalData);
  await press(page, '로그아웃');
  await page.waitForURL('**/Home');
  await button(page, '커뮤니티').waitFor();
  const left = await stored(page);
  doesNotMatch(left, personalData);
  equal(left.includes(accessToken) || left.includes(refreshToken), false);

  await page.reload();
  await tap(page, page.getByRole('tab', { name: 'MY옐루' }));
  await text(page, '로그인을 해주세요.').waitFor();
  doesNotMatch([...addresses].join(), personalData);
});

walk(
  'a quick tap waits until the sign-in is restored: the member is not treated as a guest',
  async ({ page, address, control }) => {
    const waitForSpinner = () => page.getByRole('progressbar').waitFor();
    await control('next', { path: '/v1/auth/refresh', held: true });
    await open(page, address, { member: 'parent' });
    await tap(page, page.getByRole('tab', { name: 'MY옐루' }));
    await waitForSpinner();
    await control('release');
    await page.waitForURL('**/MyYelu');
    equal(await text(page, '로그인을 해주세요.').count(), 0);

    await control('next', { path: '/v1/auth/refresh', held: true, code: 408 });
    await page.goto(address);
    await press(page, '내수업');
    await waitForSpinner();
    await control('release');
    await dismiss(page, '로그인을 해주세요.');
  },
);

walk(
  'a screen opened right after a reload stays open when the sign-in has been restored',
  async ({ page, address, control }) => {
    await open(page, address, { member: 'parent' });
    await button(page, '결제 바로가기').waitFor();
    await control('next', { path: '/v1/auth/refresh', held: true });
    await page.reload();
    await press(page, '옐루몰');
    await text(page, '촉감 놀이공 세트').waitFor();
    await control('release');
    await page.waitForURL('**/Shop'); // the address changes once the start has ended
    await page.waitForTimeout(300);
    await isAt(page, '/Shop');
  },
);

walk('a second tab renews the sign-in, and the first one goes on with it', async (steps) => {
  const { page, context, address, calls } = steps;
  await open(page, address, { member: 'parent', at: '/ShopProductDetail/1001' });
  await button(page, '찜').waitFor();
  const second = await context.newPage();
  await second.goto(address);
  await button(second, '결제 바로가기').waitFor(); // the second tab has renewed the tokens and used them
  await press(page, '찜');
  await becomes(async () => (await calls('pick-save')).at(-1)?.status, 200);
  await isAt(page, '/ShopProductDetail/1001');
  await second.reload();
  await button(second, '결제 바로가기').waitFor();
});

walk('many requests with an expired token cause one renewal, and each gets its response', async (steps) => {
  const { page, address, control, calls } = steps;
  await open(page, address, { member: 'parent' });
  await button(page, '결제 바로가기').waitFor();
  await press(page, '옐루몰');
  await page.waitForURL('**/Shop');
  await text(page, '촉감 놀이공 세트').waitFor();

  const before = (await calls()).length;
  const since = async (status: number) =>
    (await calls()).slice(before).flatMap((call) => (call.status === status ? call.path : []));
  await control('expire', { mberId: '1001', what: 'access' });
  await control('next', { path: '/v1/auth/refresh', held: true }); // until every call was refused with the old token
  await page.goBack();
  await becomes(async () => (await since(401)).length, 4);
  await control('release');
  for (const call of ['ntficn-cnt', 'tchaid-nopay-at-get', 'my-regist-class-at', 'intrst-check'])
    while (!(await since(200)).some((answered) => answered.endsWith(call))) await page.waitForTimeout(50);
  equal((await since(401)).length, 4);
  equal((await since(200)).filter((call) => call === '/v1/auth/refresh').length, 1);
  await isAt(page, '/Home');
});

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const signInQuestion = (page: Page) => page.getByRole('dialog', { name: '로그인 필요' });

walk('the end of a session is reported once, and after signing in the member continues there', async (steps) => {
  const { page, address, control } = steps;
  await open(page, address, { member: 'parent' });
  await button(page, '결제 바로가기').waitFor();
  await control('expire', { mberId: '1001', what: 'session' });
  await press(page, '옐루미션');
  await signInQuestion(page).waitFor();
  equal(await page.getByText(/토큰/).count(), 0);
  equal(await page.getByRole('dialog').count(), 1);
  doesNotMatch(await stored(page), personalData);
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page);
  await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
  await isAt(page, '/YeluMission');
  await button(page, '미션 10').waitFor(); // the refused request for the list was repeated
});

walk('a member whose session has ended can go on as a guest, on the page that she was opening', async (steps) => {
  const { page, address, control } = steps;
  await open(page, address, { member: 'parent' });
  await button(page, '결제 바로가기').waitFor();
  await steps.networkIdle();
  await control('expire', { mberId: '1001', what: 'session' });
  await press(page, '커뮤니티');
  await dismiss(page, '로그인을 해주세요.');
  await field(page, '아이디(이메일)').waitFor();
  await page.goBack();
  await text(page, /거실 끝에서/).waitFor();
  equal(await page.getByRole('dialog').count(), 0);
});

walk('two members on one phone: the second sees nothing of the first', async (steps) => {
  const { page, context, address, control } = steps;
  const prductDetailTxt = '<a href="https://example.invalid/navigation/Login">다른 계정</a>';
  await control('patch', { table: 'products', key: '1001', values: { prductDetailTxt } });
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 37.5663, longitude: 126.9779 });
  await open(page, address, { member: 'parent' });
  await button(page, '결제 바로가기').waitFor();
  await tap(page, tab(page, '옐루찾기'));
  await button(page, '주소 찾기 관악구 신림로 10').waitFor();
  await tap(page, tab(page, 'MY옐루'));
  await page.getByText('옐루맘').first().waitFor();
  await button(page, /장바구니 \d/).waitFor();
  await tap(page, tab(page, '홈'));
  await press(page, '옐루몰');
  await tap(page, text(page, '촉감 놀이공 세트'));
  await tap(page, page.frameLocator('iframe').nth(1).getByText('다른 계정')); // the first one is the map

  await signIn(page, undefined, 'two@yelu.test');
  await page.waitForURL('**/ShopProductDetail/1001'); // a page for everybody stays open
  await press(page, '뒤로');
  await page.waitForURL('**/Shop');
  await press(page, '뒤로');
  await page.waitForURL('**/Home');
  await tap(page, tab(page, 'MY옐루'));
  await page.getByText('둘째맘').first().waitFor();
  await button(page, '장바구니').waitFor();
  await tap(page, tab(page, '옐루찾기'));
  await text(page, '주소 찾기').waitFor(); // the second member has no saved address
  doesNotMatch(await page.locator('body').innerText(), /옐루맘|신림로/);
  doesNotMatch(await stored(page), personalData);
});

for (const [how, leave] of Object.entries({
  'signs out': async ({ page }: Walk) => {
    await press(page, '메뉴');
    await tap(page, text(page, 'App 환경설정'));
    await press(page, '로그아웃');
  },
  "doesn't sign in again": async ({ page, control }: Walk) => {
    await control('expire', { mberId: '1001', what: 'session' });
    await tap(page, tab(page, 'MY옐루'));
    await dismiss(page, '로그인을 해주세요.');
    await press(page, '뒤로');
  },
}))
  walk(`a member ${how}: a guest finds nothing of hers on the map`, async (steps) => {
    const { page, context, address } = steps;
    await context.grantPermissions(['geolocation']);
    await open(page, address, { member: 'parent' });
    await button(page, '결제 바로가기').waitFor();
    await tap(page, tab(page, '옐루찾기'));
    await button(page, '주소 찾기 관악구 신림로 10').waitFor();
    await leave(steps);
    await page.waitForURL('**/Home');
    await tap(page, tab(page, '옐루찾기'));
    await text(page, '주소 찾기').waitFor();
    await press(page, /현재위치에서 검색/);
    await page.waitForTimeout(1000);
    doesNotMatch(await page.locator('body').innerText(), /신림로 10|옐루맘/);
  });

walk('the question for interests leaves with the member', async ({ page, address, control }) => {
  await open(page, address, { member: 'new' });
  await page.getByText('관심사 선택').waitFor();
  await control('expire', { mberId: '1007', what: 'session' });
  await tap(page, page.getByRole('checkbox', { name: /약관 동의/ }));
  await field(page, 'YYYYMMDD').fill('19910203');
  await tap(page, page.getByRole('dialog').getByRole('checkbox').last());
  await press(page, '완료');
  await dismiss(page, '로그인을 해주세요.');
  await press(page, '뒤로');
  await press(page, '나가기');
  await press(page, '옐루몰');
  await page.waitForURL('**/Shop');
});

walk('an invite is followed once', async ({ page, address }) => {
  await open(page, address, { at: '/?deep_link_value=EventDetail&deep_link_sub1=60' });
  await page.waitForURL('**/EventDetail/60');
  await press(page, '뒤로');
  await page.waitForURL('**/Home');
  await tap(page, tab(page, 'MY옐루'));
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page);
  await page.waitForURL('**/Home');
  await page.waitForTimeout(500);
  await isAt(page, '/Home');
});

walk('a gap in the network at the start costs no sign-in', async ({ page, address, control }) => {
  await control('next', { path: '/v1/auth/refresh', status: 503 });
  await open(page, address, { member: 'parent' });
  await button(page, '옐루몰').waitFor();
  await tap(page, tab(page, 'MY옐루'));
  await page.waitForURL('**/MyYelu');
  equal(await signInQuestion(page).count(), 0);
});

walk('a sign-out in one tab reaches the others, and a new sign-in leads on there', async (steps) => {
  const { page, context, address } = steps;
  await open(page, address, { member: 'parent', at: '/CustomerService/1' });
  await field(page, '제목을 입력해주세요').fill('영수증이 필요해요');
  const second = await context.newPage();
  const signOut = async () => {
    await second.goto(`${address}/SettingApp`);
    await press(second, '로그아웃');
    await second.waitForURL('**/Home');
  };
  await signOut();
  await signInQuestion(page).waitFor();
  await second.goto(`${address}/Login`);
  await signIn(second);
  await field(second, '아이디(이메일)').waitFor({ state: 'detached' });
  await dismiss(page, '로그인을 해주세요.');
  await signInQuestion(page).waitFor({ state: 'detached' });
  equal(await field(page, '제목을 입력해주세요').inputValue(), '영수증이 필요해요');

  await signOut();
  await dismiss(page, '로그인을 해주세요.');
  await press(page, '뒤로');
  await press(page, '나가기');
  await text(page, '자주 묻는 질문')
    .waitFor({ timeout: 3000 })
    .catch(() => undefined);
  equal(await field(page, '제목을 입력해주세요').count(), 0);
});
