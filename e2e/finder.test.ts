/*
 * Walks through the finder of places and teachers: its map, its list, the search by word or area,
 * and the pages of a place and a teacher. Several walks first grant the phone a fixed position,
 * open the finder's tab and wait for the button that names the address found for it, which tells
 * them that the finder is ready. The map lies in an iframe and its pins move with it, so pins are
 * pressed only after the map has come to rest. The last two walks deal with a position that is
 * denied or never answered.
 */
import { strictEqual as equal } from 'node:assert';

import type { BrowserContext, Page } from 'playwright-core';

import { settledValue, becomes, button, choose, field, fingerTap, isAt, open, press, waitForText, tap } from './steps';
import { walk } from './walk';

/**
 * The walks expect the address 관악구 신림로 10 for this position, so the two have to change together.
 */
const sillim = { latitude: 37.491, longitude: 126.9255 };

async function allowPosition(context: BrowserContext, position = sillim) {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(position);
}
const openFinder = (page: Page) => tap(page, page.getByRole('tab', { name: '옐루찾기' }));
const map = (page: Page) => page.frameLocator('iframe[title="내용"]').first();
/**
 * Matches the whole name, so a pin whose name merely contains this one is not taken for it.
 */
const pin = (page: Page, name: string) => map(page).getByRole('button', { name, exact: true });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).last();
/** A button that appears once the map was moved away from the centre of the last search. */
const searchHere = (page: Page) => page.getByText('현재위치에서 검색');
/** Presses a pin once the map has moved to its address; an earlier press would miss. */
async function pressPin(page: Page, name: string) {
  // The button is hidden only while the map lies at the centre of the last search. The pin's box
  // is then watched until it stops changing, since both may be true at different moments of a
  // movement.
  await searchHere(page).waitFor({ state: 'hidden' });
  await settledValue(page, () => pin(page, name).boundingBox());
  await fingerTap(page, pin(page, name));
}
/** Waits until the map or the list shows the places around this address. */
const address = (page: Page, name: string) => button(page, `주소 찾기 ${name}`).waitFor();

walk(
  'the map: a place, a drag, a new search there, and back to where the phone is',
  async ({ page, context, ...walk }) => {
    await allowPosition(context);
    await open(page, walk.address);
    await openFinder(page);
    await address(page, '관악구 신림로 10');
    await pressPin(page, '봉천 문화교실');
    await waitForText(page, '사전접수가능');
    await searchHere(page).waitFor({ state: 'hidden' });

    const area = (await page.locator('iframe[title="내용"]').first().boundingBox())!;
    // Playwright's own touchscreen can tap but not drag, so the touches are sent through the
    // DevTools protocol, which Chromium offers.
    const fingers = await context.newCDPSession(page);
    // The points are rest arguments, so a call without any sends an empty list, as the protocol
    // demands for touchEnd.
    const touch = (type: string, ...touchPoints: { x: number; y: number }[]) =>
      fingers.send('Input.dispatchTouchEvent', { type: type as 'touchStart', touchPoints });
    const x = area.x + 40;
    await touch('touchStart', { x, y: area.y + 150 });
    // Eleven moves in steps of 30 pixels, from 150 to 450 below the upper edge of the map. The
    // first stays where the finger came down.
    for (let moved = 0; moved <= 300; moved += 30) await touch('touchMove', { x, y: area.y + 150 + moved });
    await touch('touchEnd');
    // Counted after the drag and right before the press, so exactly one more call proves that the
    // search was started by the button.
    const before = (await walk.calls('class-place-list')).length;
    await press(page, /^현재위치에서 검색/);
    await becomes(async () => (await walk.calls('class-place-list')).length, before + 1);
    // The place chosen before belongs to the old search, so its card must vanish with the new one.
    await page.getByText('사전접수가능').waitFor({ state: 'hidden' });
    await searchHere(page).waitFor({ state: 'hidden' });

    await press(page, '현재 위치');
    await address(page, '관악구 신림로 10');
  },
);

walk('a list: filter, reset, another address, and a place shown on the map', async ({ page, context, ...walk }) => {
  await allowPosition(context);
  await open(page, walk.address, { member: 'parent' });
  await openFinder(page);
  await address(page, '관악구 신림로 10');
  await pressPin(page, '봉천 문화교실');
  await waitForText(page, '사전접수가능');
  await press(page, '리스트 보기');
  // The tabs carry the number of results, which makes the effect of a filter visible: 49 places
  // become 1 and, after the reset, 49 again.
  await tab(page, '수업장소 49').waitFor();
  await tab(page, '선생님 31').waitFor();

  await press(page, '필터');
  await tap(page, page.getByRole('checkbox', { name: '놀이교실' }));
  await tap(page, page.getByRole('radio', { name: '사전예약' }));
  await press(page, '적용');
  await tab(page, '수업장소 1').waitFor();
  await waitForText(page, '봉천 문화교실');
  await press(page, '초기화');
  await tab(page, '수업장소 49').waitFor();

  await press(page, '주소 찾기 관악구 신림로 10');
  await tap(page, page.getByRole('radio', { name: /제주 별장/ }));
  await press(page, '확인');
  await address(page, '제주시 첨단로 242');
  // Nothing lies around this address, so an entry left from the old one would be a mistake. The
  // map below must tell the same.
  await waitForText(page, '검색 결과가 없습니다.');
  await press(page, '지도보기');
  await waitForText(page, '이 주변에는 수업장소가 없습니다.'); // the map has moved to the new address
  await address(page, '제주시 첨단로 242');

  await press(page, '리스트 보기');
  // Differs from 지도보기 above by a space: that one switches from the list to the map, this one
  // belongs to a place and moves the map to it. The address button therefore changes to number
  // 105.
  await press(page, '지도 보기'); // shows the nearest centre on the map
  await address(page, '관악구 신림로 105');
  await map(page).getByText('옐루옐루 PLUS 서울대점').waitFor();
  await waitForText(page, '서울 관악구 신림로 105 1층');
});

walk('a search by word and by area', async ({ page, context, ...walk }) => {
  await allowPosition(context);
  await open(page, walk.address);
  await openFinder(page);
  await address(page, '관악구 신림로 10');
  await press(page, '검색');
  // The spaces around the word must not matter: one teacher is found, and the word is kept among
  // the recent searches.
  await field(page, '장소, 선생님 입력').fill(' 콩콩쌤 ');
  await press(page, '검색');
  await tab(page, '수업장소 0').waitFor();
  await tap(page, tab(page, '선생님 1'));
  await waitForText(page, '[콩콩쌤]');
  await press(page, '뒤로');

  await button(page, '콩콩쌤').waitFor(); // among the recent searches
  await tap(page, tab(page, '지역 검색'));
  await choose(page, '지역 선택', '경기');
  await choose(page, '시/구 선택', '고양시');
  await press(page, '검색');
  await waitForText(page, '[경기 > 고양시]');
  await waitForText(page, '고양 놀이교실');
  // Also drops the chosen area, so the finder returns to the address of the phone's position.
  await press(page, '초기화');
  await address(page, '관악구 신림로 10');
});

walk('a place: lessons, reviews, the heart, the way there; then a teacher', async ({ page, context, ...walk }) => {
  await open(page, walk.address, { at: '/LocationDetail/101', member: 'parent' });
  await waitForText(page, '옐루 신림센터');
  await press(page, '찜');
  await becomes(async () => (await walk.calls('pick-save')).length, 1);
  // Starts to wait before the press, because a page that opens at once could otherwise be missed.
  // The promise is awaited only afterwards; awaiting it here would block the press that it depends
  // on.
  const store = context.waitForEvent('page');
  await press(page, '길찾기');
  await (await store).close(); // browsers have no map application

  await tap(page, tab(page, '리뷰 23'));
  await waitForText(page, '소중한 후기 감사합니다. 다음 시간에도 즐겁게 만나요!');
  await tap(page, tab(page, '수업'));
  await press(page, /신체놀이/);
  await waitForText(page, '월요일, 10:00 ~ 10:50 (오전)');
  await press(page, /콩콩쌤/);
  await waitForText(page, '이하나선생님입니다.');
  await isAt(page, '/InstructorDetail/201');
  await waitForText(page, '커리큘럼 확인');
});

walk('the first address of a new member', async ({ page, context, ...walk }) => {
  await allowPosition(context);
  // This member has no address yet, so the finder asks for one instead of showing places around
  // it.
  await open(page, walk.address, { member: 'empty' });
  await openFinder(page);
  await waitForText(page, '주소를 알려주시면 가까운 수업장소를 찾아드려요.');
  await press(page, '리스트 보기');
  await press(page, '현재 위치로 주소 등록');
  await field(page, '상세주소를 입력해주세요 (선택)').fill('101호');
  await press(page, '확인');
  await address(page, '관악구 신림로 10');
  await pin(page, '옐루 신림센터').waitFor();
  // Opens the list of addresses afresh, which shows that the new one was saved and, being the
  // first, is marked as the main one.
  await open(page, `${walk.address}/AddressManagement`);
  await waitForText(page, '대표');
});

walk('without the position the tab leads home', async ({ page, ...walk }) => {
  await open(page, walk.address);
  // No permission was granted in this walk, so the finder has to explain itself and offer a way
  // out.
  await openFinder(page);
  await waitForText(page, '위치 정보 확인에 필요한 권한이 없습니다.');
  await press(page, '나중에 하기');
  await isAt(page, '/Home');
});

walk('a question for the position that nobody answers hides no map, and is asked once', async ({ page, ...walk }) => {
  const questions: string[] = [];
  // Lets the page report to the test: a call of ask in the browser adds an entry to questions
  // here. It must exist before the page opens, like the script below, which runs ahead of the
  // application's own code.
  await page.exposeFunction('ask', () => questions.push('?'));
  await page.addInitScript(() => {
    navigator.permissions.query = () => Promise.resolve({ state: 'prompt' } as PermissionStatus);
    // Calls neither the success nor the error callback, so the question stays open for good, as
    // when the user ignores it.
    navigator.geolocation.getCurrentPosition = () => void (window as unknown as { ask: () => void }).ask();
  });
  await open(page, walk.address, { member: 'parent' });
  await openFinder(page);
  await pin(page, '옐루 신림센터').waitFor();
  // Leaves the finder and comes back, which would ask a second time if the open question were
  // forgotten; the count at the end must still be 1.
  await tap(page, page.getByRole('tab', { name: '홈', exact: true }));
  await openFinder(page);
  await pressPin(page, '봉천 문화교실');
  await waitForText(page, '사전접수가능');
  equal(questions.length, 1);
});
