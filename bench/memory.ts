import { chromium, type CDPSession } from 'playwright-core';

import { open } from '../e2e/steps';

import { phone } from './phone';

const [EARLY, LATE] = [5, 50];

/** Where a list is, what opens an entry, and the address of its page. */
const kinds: { name: string; at: string; taps: string[]; shown: RegExp }[] = [
  { name: 'product', at: '/Shop', taps: ['촉감 놀이공 세트'], shown: /ShopProductDetail/ },
  { name: 'place', at: '/LocationList/all/srchTy=S', taps: ['봉천 문화교실'], shown: /LocationDetail/ },
  { name: 'article', at: '/Community', taps: ['낮잠 시간 어떻게 맞추셨어요?'], shown: /CommunityArticleDetail/ },
  { name: 'film', at: '/TubePick', taps: ['동요 3', '재생하기'], shown: /TubePlayer/ },
  { name: 'notice', at: '/Notice', taps: ['센터 이용 시간이 바뀌어요'], shown: /NoticeDetail/ },
];

const heap = async (session: CDPSession) => {
  for (let i = 0; i < 3; i++) await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
};

/**
 * How much memory grows between the 5th and the 50th opening of each kind of page. The engine's optimised code, which
 * grows with every repetition of anything, is left out.
 */
export async function measureMemory(executablePath: string, address: string) {
  const browser = await chromium.launch({ executablePath, args: ['--js-flags=--no-opt --no-maglev --no-sparkplug'] });
  for (const { name, at, taps, shown } of kinds) {
    const { context, page, session } = await phone(browser, 1);
    await open(page, address, { member: 'parent', at });
    const used: number[] = [];
    for (let opening = 1; opening <= LATE; opening++) {
      for (const tap of taps) await page.getByText(tap, { exact: true }).filter({ visible: true }).last().tap();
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
