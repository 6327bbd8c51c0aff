import { chromium, type CDPSession, type Page } from 'playwright-core';

import { open } from '../e2e/steps';

import { phone } from './phone';

const [EARLY, LATE] = [5, 50];

/** Where a list is, an entry to open, and what its page shows. */
const kinds: { name: string; at: string; entry: string; shown: RegExp }[] = [
  { name: 'product', at: '/Shop', entry: '촉감 놀이공 세트', shown: /ShopProductDetail/ },
  { name: 'place', at: '/LocationList/all/srchTy=S', entry: '봉천 문화교실', shown: /LocationDetail/ },
  { name: 'article', at: '/Community', entry: '오늘의 사진', shown: /CommunityArticleDetail/ },
  { name: 'film', at: '/TubePick', entry: '율동 1', shown: /TubePlayer/ },
  { name: 'notice', at: '/Notice', entry: '', shown: /NoticeDetail/ },
];

const heap = async (session: CDPSession) => {
  for (let i = 0; i < 3; i++) await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
};
const entryOf = (page: Page, entry: string) => page.getByText(entry, { exact: true }).filter({ visible: true }).last();

/**
 * How much memory grows between the 5th and the 50th opening of each kind of page. The engine's optimised code, which
 * grows with every repetition of anything, is left out.
 */
export async function measureMemory(executablePath: string, address: string) {
  const browser = await chromium.launch({ executablePath, args: ['--js-flags=--no-opt --no-maglev --no-sparkplug'] });
  for (const { name, at, entry, shown } of kinds) {
    const { context, page, session } = await phone(browser, 1);
    await open(page, address, { member: 'parent', at });
    const used: number[] = [];
    for (let opening = 1; opening <= LATE; opening++) {
      await entryOf(page, entry).tap();
      await page.waitForURL(shown);
      await page.waitForTimeout(600); // its pictures and what belongs to it
      await page.goBack();
      await page.waitForURL((url) => !shown.test(url.href));
      await page.waitForTimeout(600);
      used.push(await heap(session));
    }
    await context.close();
    const [early, late] = [used[EARLY - 1]!, used[LATE - 1]!];
    console.log(
      `memory from the ${EARLY}th to the ${LATE}th ${name}: ${(early / 1e6).toFixed(2)} to ${(late / 1e6).toFixed(2)} MB, ${((late / early - 1) * 100).toFixed(1)} %`,
    );
  }
  await browser.close();
}
