import { chromium, type CDPSession } from 'playwright-core';

import { open } from '../e2e/steps';

import { openPhonePage } from './phone';

const [EARLY, LATE] = [5, 50];

/** The address of a list, the text that opens an entry, and an element that only the page of the entry has. */
const kinds: { name: string; at: string; choice?: string; tap: string; shown: string }[] = [
  { name: 'product', at: '/Shop', tap: '촉감 놀이공 세트', shown: 'text="구매하기"' },
  { name: 'place', at: '/LocationList/all/srchTy=S', tap: '봉천 문화교실', shown: 'text="길찾기"' },
  { name: 'article', at: '/Community', tap: '낮잠 시간 어떻게 맞추셨어요?', shown: '[aria-label="댓글"]' },
  { name: 'film', at: '/TubePick', choice: '동요 3', tap: '재생하기', shown: 'video' },
  { name: 'notice', at: '/Notice', tap: '센터 이용 시간이 바뀌어요', shown: 'text="목록"' },
];

const heap = async (session: CDPSession) => {
  for (let i = 0; i < 3; i++) await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
};

/**
 * Measures how much the memory grows between the 5th and the 50th opening of each kind of page. The optimising
 * compilers are off: their code would grow with every repetition, whatever the page does.
 */
export async function measureMemory(executablePath: string, address: string, only?: string) {
  const browser = await chromium.launch({ executablePath, args: ['--js-flags=--no-opt --no-maglev --no-sparkplug'] });
  for (const { name, at, choice, tap, shown } of kinds) {
    if (only && only !== name) continue;
    const { context, page, session } = await openPhonePage(browser, 1);
    await open(page, address, { member: 'parent', at });
    const press = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }).last().tap();
    const isOpen = page.locator(shown).filter({ visible: true });
    if (choice) await press(choice);
    const used: number[] = [];
    for (let opening = 1; opening <= LATE; opening++) {
      await press(tap);
      await isOpen.first().waitFor();
      await page.waitForTimeout(600); // time to load its pictures and data
      await page.goBack();
      await isOpen.first().waitFor({ state: 'detached' });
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
