import { strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import { becomes, button, waitForFrames, isAt, open, press, tap, text } from './steps';
import { walk } from './walk';

const signInQuestion = (page: Page) => page.getByText('로그인을 해주세요.');

walk('a typed address opens its screen over the home tab; back leads there, then out', async ({ page, address }) => {
  await page.goto('about:blank');
  await open(page, address, { at: '/NoticeDetail/7?noticeNo=9&phone=01012345678' });
  const notice = page.getByRole('heading', { name: '공지사항' });
  await notice.waitFor();
  await page.waitForFunction(() => !location.search);
  await isAt(page, '/NoticeDetail/7');

  await page.mouse.click(195, 400); // a page can handle the back button only after a first touch
  await page.goBack();
  await notice.waitFor({ state: 'detached' });
  await waitForFrames(page, 100); // a person looks at the new screen before pressing again
  await isAt(page, '/Home');
  await page.goBack();
  await page.waitForURL('about:blank');
});

walk('nothing is added to the history before a touch: browsers jump over it', async ({ page, context, address }) => {
  // Nothing here evaluates code in the page before the click: the browser would count that as a touch.
  const session = await context.newCDPSession(page);
  const entries = async () => (await session.send('Page.getNavigationHistory')).entries.length;
  await page.goto('about:blank');
  const before = await entries();
  await page.goto(`${address}/NoticeDetail/7?noticeNo=9`);
  await page.waitForURL(`${address}/NoticeDetail/7`);
  equal(await entries(), before + 1);

  const event = page.waitForResponse('**/start-popup.png');
  await page.goto(address);
  await event;
  await page.waitForTimeout(1000);
  equal(await entries(), before + 2);

  await page.mouse.click(195, 5);
  await becomes(entries, before + 3);
});

walk('going back while a reloaded page is starting does not close its screen', async ({ page, address, control }) => {
  await page.goto('data:text/html,before');
  await open(page, address, { at: '/Shop' });
  await tap(page, text(page, '원목 블록 30조각'));
  await page.waitForURL('**/ShopProductDetail/*');
  await control('next', { path: '/v1/sys/app/ver', held: true });
  await page.reload({ waitUntil: 'commit' });
  await page.waitForFunction(() => document.querySelector('#root *'));
  await page.evaluate(() => history.back());
  await control('release');
  await button(page, '구매하기').waitFor();
});

walk(
  'back leads home from a link that opened in a new tab, and then closes the tab',
  async ({ page: other, context, address }) => {
    await open(other, address);
    const opened = context.waitForEvent('page');
    await other.evaluate(() => void window.open('/NoticeDetail/7', '', 'noopener'));
    const page = await opened;
    const session = await context.newCDPSession(page);
    /** The position in the tab's history. At the first entry, the back key of a phone closes the tab. */
    const entry = async () => (await session.send('Page.getNavigationHistory')).currentIndex;
    await page.getByRole('heading', { name: '공지사항' }).waitFor();
    await page.mouse.click(195, 400);
    await page.goBack();
    await page.waitForURL('**/Home');
    await becomes(entry, 0);

    await press(page, '옐루몰');
    await page.waitForURL('**/Shop');
    await page.goBack();
    await page.waitForURL('**/Home');
    await becomes(entry, 0);
  },
);

walk("a guest is asked to sign in before a member's screen opens", async ({ page, address }) => {
  await open(page, address, { at: '/MyShopOrderDetail/77' });
  await signInQuestion(page).waitFor();
  await isAt(page, '/Home');
});

walk('an invite link leads to its screen, also after a reload', async ({ page, address }) => {
  await open(page, address, { at: '/?deep_link_value=EventDetail&deep_link_sub1=60' });
  await page.waitForURL('**/EventDetail/60');
  await page.reload();
  await page.waitForURL('**/EventDetail/60');
  equal(await signInQuestion(page).count(), 0);
});

walk('an address that leads nowhere shows the home tab', async ({ page, address }) => {
  await open(page, address, { at: '/Nowhere/%E0%A4%A' });
  await page.waitForURL('**/Home');
});
