import { strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import { walk } from './walk';

const path = (page: Page) => decodeURIComponent(new URL(page.url()).pathname);
const signIn = (page: Page) => page.getByText('로그인을 해주세요.');

/** Opens an address as a parent who has seen today's event. */
async function open(page: Page, address: string) {
  await page.addInitScript(() =>
    localStorage.setItem('@popupNoticeDismissDate', JSON.stringify({ saveDate: new Date() })),
  );
  await page.goto(address);
}

walk('a typed address opens its screen over the home tab; back leads there, then out', async ({ page, address }) => {
  await page.goto('about:blank');
  await open(page, `${address}/NoticeDetail/7?noticeNo=9&phone=01012345678`);
  await page.getByRole('heading', { name: '공지사항' }).waitFor();
  await page.waitForFunction(() => !location.search);
  equal(path(page), '/NoticeDetail/7');

  await page.mouse.click(195, 400); // browsers let a page keep the back button only once it was touched
  await page.goBack();
  await page.waitForURL('**/Home');
  await page.goBack();
  await page.waitForURL('about:blank');
});

walk("a guest is asked to sign in before a member's screen opens", async ({ page, address }) => {
  await open(page, `${address}/MyShopOrderDetail/77`);
  await signIn(page).waitFor();
  equal(path(page), '/Home');
});

walk('an invite link leads to its screen, also after a reload', async ({ page, address }) => {
  await open(page, `${address}/?deep_link_value=EventDetail&deep_link_sub1=60`);
  await page.waitForURL('**/EventDetail/60');
  await page.reload();
  await page.waitForURL('**/EventDetail/60');
  equal(await signIn(page).count(), 0);
});

walk('an address that leads nowhere shows the home tab', async ({ page, address }) => {
  await open(page, `${address}/Nowhere/%E0%A4%A`);
  await page.waitForURL('**/Home');
});
