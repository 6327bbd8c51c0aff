import { strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import { becomes, button, isAt, open as openApplication, press, pressAgain, pressTwice, tap, tapTwice } from './steps';
import { walk } from './walk';

const home = (page: Page) => page.getByRole('tab', { name: '홈' });

async function open(page: Page, address: string, member?: string) {
  await openApplication(page, address, { member });
  await button(page, '커뮤니티').waitFor();
}

/** Checks that the guest is asked to sign in, and goes back without doing so. */
async function declineSignIn(page: Page) {
  await page.getByText('로그인을 해주세요.').waitFor();
  await press(page, '확인');
  await page.waitForURL('**/Login');
  await page.goBack();
}

const targets = {
  커뮤니티: '/Community',
  내수업: '/MyClassInfo',
  수업등록: '',
  옐루찾기: '/Location',
  '옐루옐루 PLUS':
    '/LocationList/옐루옐루가 만든 프리미엄 직영센터/srchwrd=옐루옐루 PLUS&srchwrdDisplay=옐루옐루 PLUS&srchTy=S',
  옐루빌리지: '/LocationDetail/101',
  '옐루옐루 소개': '/Introduction',
  옐루몰: '/Shop',
  '영상&음원': '/TubeYelu',
  옐루픽: '/YeluPick',
  옐루미션: '/YeluMission',
  이벤트: '/Event',
};
const forMembers = ['내수업', '수업등록', '옐루미션'];

walk('a guest finds every feature from the home tab', async ({ page, context, address, calls }) => {
  await context.grantPermissions(['geolocation']); // without it the map leads back to the home tab
  await open(page, address);
  await page.getByText('봄 학기 수업 안내').waitFor();
  for (const [name, path] of Object.entries(targets)) {
    await press(page, name);
    if (forMembers.includes(name)) {
      await declineSignIn(page);
    } else {
      await page.waitForURL((url) => decodeURIComponent(url.pathname) === path);
      await page.goBack();
    }
    await page.waitForURL('**/Home');
  }
  await tap(page, page.getByRole('link', { name: '공지 더보기' }));
  await page.waitForURL('**/Notice');
  await page.goBack();
  await tap(page, home(page)); // back to the top, where the header is
  await tap(page, page.getByRole('button', { name: '알림', exact: true }));
  await page.waitForURL('**/Alarm');

  const asked = (await calls()).map((call) => call.path);
  equal(
    asked.some((path) => /ntficn-cnt|nopay|regist-class|intrst/.test(path)),
    false,
  );
});

walk(
  'a banner reports a tap before it opens; if that fails, it does not open',
  async ({ page, address, control, calls }) => {
    await open(page, address);
    const [first, bottom] = [
      page.getByRole('link', { name: '배너 1' }).first(),
      page.getByRole('link', { name: '배너 1' }).last(),
    ];
    await becomes(() => page.getByRole('link', { name: '배너 1' }).count(), 2);
    await tapTwice(page, first);
    await declineSignIn(page); // the banner opens the cart, which is for members
    await page.waitForURL('**/Home');
    await becomes(async () => (await calls('banner-accmlt-save')).length, 1);

    await control('next', { path: '/v1/etc/banner-accmlt-save', status: 500 });
    await tap(page, bottom);
    await page.waitForTimeout(1200);
    await isAt(page, '/Home');
    await tap(page, bottom);
    await page.waitForURL('**/EventDetail/60');
  },
);

walk('missing banners and notices leave no gap on the home tab', async ({ page, address, control }) => {
  await control('next', { path: '/v1/etc/banner-list', body: [], times: 0 });
  await control('next', { path: '/v1/notice/get-list', body: { list: [], pageNum: 1, isLastPage: true } });
  await open(page, address);
  await page.getByText('사업자 정보').waitFor();
  equal(await page.getByRole('link', { name: /배너|공지 더보기/ }).count(), 0);
  // The header doesn't cover the icons.
  const logo = (await page.getByRole('button', { name: '알림', exact: true }).boundingBox())!;
  equal((await button(page, '커뮤니티').boundingBox())!.y >= logo.y + logo.height, true);
});

walk('the reminder follows what a member still has to do', async ({ page, address, control, networkIdle }) => {
  const pay = button(page, '결제 바로가기');
  const register = button(page, '수업 등록하기');
  await open(page, address, 'parent');
  await pay.waitFor();
  await tap(page, page.getByRole('link', { name: /사업자 정보/ })); // the reminder's card doesn't cover the end of the page
  await page.getByRole('heading', { name: '사업자 정보' }).waitFor();
  await page.goBack();
  await tap(page, pay);
  await page.getByRole('heading', { name: '주문서' }).waitFor();
  await page.goBack();

  await pressTwice(page, '닫기'); // the second tap must not reach the banner below
  await pay.waitFor({ state: 'detached' });
  await isAt(page, '/Home');
  const visitMall = async () => {
    await press(page, '옐루몰');
    await page.waitForURL('**/Shop');
  };
  await visitMall();
  await page.goBack();
  await pay.waitFor();
  await networkIdle();
  await visitMall();
  for (const key of ['T3001', 'T3010', 'T3011']) {
    await control('patch', { table: 'fees', key, values: { resveSttus: 'RE01' } });
  }
  await page.goBack();
  await page.waitForURL('**/Home');
  await pay.waitFor({ state: 'detached' });
  equal(await register.count(), 0);
});

for (const [member, name, title] of [
  ['empty', '수업 등록하기', '수업등록'],
  ['many', '결제 바로가기', '교구/재료비 결제내역'], // a fee without a child can't be paid here
] as const) {
  walk(`the reminder for ${member}@yelu.test opens "${title}"`, async ({ page, address }) => {
    await open(page, address, member);
    await press(page, name);
    await page.getByRole('heading', { name: title }).waitFor();
  });
}

walk('a member without interests is asked until they are saved', async ({ page, address, control, calls }) => {
  await control('patch', { table: 'members', key: '1007', values: { mberNm: '박새움' } });
  const dialog = page.getByRole('dialog');
  await open(page, address, 'new');
  await dialog.getByText('박새움').waitFor();
  await page.goBack();
  await page.mouse.click(195, 20);

  await tap(page, page.getByRole('button', { name: '약관 보기' }));
  await page.getByText('관심사 수집 및 이용').first().waitFor();
  equal(await dialog.count(), 0);
  await page.goBack();
  await dialog.getByText('박새움').waitFor();
  equal(await dialog.count(), 1);

  const messages = () => dialog.getByRole('alert').allTextContents();
  const agreement = '서비스 이용약관에 동의해주세요.';
  await pressAgain(page, '완료');
  await becomes(messages, [agreement]);
  await tap(page, page.getByRole('checkbox', { name: /약관 동의/ }));
  for (const date of ['1990010', '19900230']) {
    await page.getByPlaceholder('YYYYMMDD').fill(date);
    await pressAgain(page, '완료');
    await becomes(messages, [agreement, '생년월일을 입력해주세요.']);
  }
  await page.getByPlaceholder('YYYYMMDD').fill('19900228');
  await pressAgain(page, '완료');
  await becomes(async () => (await messages()).at(-1), '한 개 이상의 관심사를 선택해주세요.');
  equal((await calls('intrst-add')).length, 0);

  await control('next', { path: '/v1/on/mber/intrst-add', status: 500 });
  await tap(page, page.getByRole('checkbox', { name: '음악' }));
  await pressAgain(page, '완료');
  await page.getByText('회원정보 업데이트에 실패하였습니다.').waitFor();
  await becomes(() => dialog.count(), 0);

  await press(page, '옐루몰');
  await page.waitForURL('**/Shop');
  await home(page).waitFor({ state: 'hidden' });
  await page.goBack();
  await tap(page, page.getByRole('checkbox', { name: /약관 동의/ }));
  await page.getByPlaceholder('YYYYMMDD').fill('19900228');
  await tap(page, page.getByRole('checkbox', { name: '음악' }));
  await press(page, '완료');
  await page.getByText('회원정보가 정상적으로 업데이트 되었습니다.').waitFor();

  await page.reload();
  await button(page, '수업 등록하기').waitFor();
  await page.waitForTimeout(500);
  equal(await dialog.count(), 0);
});

walk('the animated icons pause while another tab is shown, also when a link led there', async ({ page, address }) => {
  await page.addInitScript(() => {
    const draw = CanvasRenderingContext2D.prototype.putImageData;
    Object.assign(window, { drawn: 0 });
    CanvasRenderingContext2D.prototype.putImageData = function (...picture: unknown[]) {
      (window as unknown as { drawn: number }).drawn += 1;
      draw.apply(this, picture as Parameters<typeof draw>);
    };
  });
  const drawn = () => page.evaluate(() => (window as unknown as { drawn: number }).drawn);
  const drawnIn = async (time: number) => {
    const before = await drawn();
    await page.waitForTimeout(time);
    return (await drawn()) - before;
  };
  await openApplication(page, address, { at: '/TubeYelu' });
  await becomes(() => page.locator('canvas').count(), 6);
  await becomes(() => drawnIn(500), 0);

  await tap(page, home(page));
  await becomes(async () => (await drawnIn(500)) > 0, true);
});
