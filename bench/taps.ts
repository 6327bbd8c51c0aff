import type { Browser, Locator, Page } from 'playwright-core';

import { open } from '../e2e/steps';

import { median, openPhonePage } from './phone';

const RUNS = 5;

type Step = [press: (page: Page) => Locator, shown: string, name: string];
const tab = (name: string, shown: string): Step => [
  (page) => page.getByRole('tab', { name, exact: true }).filter({ visible: true }).last(),
  shown,
  name,
];
const control = (name: string, shown: string): Step => [
  (page) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last(),
  shown,
  name,
];
const label = (name: string, shown: string): Step => [
  (page) => page.getByText(name, { exact: true }).filter({ visible: true }).last(),
  shown,
  name,
];

/** Each journey is a series of taps, with the text (or the XPath of an element) that must appear after each. */
const journeys: Step[][] = [
  [
    control('옐루몰', '원목 블록 30조각'),
    label('원목 블록 30조각', '//*[@aria-label="원목 블록 30조각 사진 1"]'),
    control('구매하기', '바로구매'),
    control('바로구매', '주문제품'),
  ],
  [tab('MY옐루', '옐루맘')],
  [tab('옐루찾기', '관악구 신림로 10')],
  [tab('옐루튜브', '동요'), tab('율동', '전체선택'), label('율동 1', '재생하기'), label('재생하기', '//video')],
  [control('커뮤니티', '자유수다'), label('낮잠 시간 어떻게 맞추셨어요?', '//*[@aria-label="댓글"]')],
];

/** Measures the time from a tap to the next painted frame, and to the first content of what it opens. */
export async function measureTaps(browser: Browser, address: string, only?: string) {
  const times = new Map<string, { frame: number[]; content: number[] }>();
  for (let run = 0; run < RUNS; run++) {
    for (const steps of journeys) {
      if (only && steps[0]![2] !== only) continue;
      await fetch(`${address}/control/reset`, { method: 'POST' });
      const { context, page } = await openPhonePage(browser);
      await open(page, address, { member: 'parent' });
      await page.getByText('커뮤니티', { exact: true }).first().waitFor();
      await page.waitForTimeout(5000); // the application prefetches
      for (const [press, shown, name] of steps) {
        await page.waitForTimeout(3000); // as if a parent looked at the screen
        await page.evaluate(timeNextTap, shown);
        await press(page).tap();
        const { frame, content } = await page.evaluate(
          () => (window as unknown as { measured: Promise<{ frame: number; content: number }> }).measured,
        );
        const held = times.get(name) ?? { frame: [], content: [] };
        times.set(name, { frame: [...held.frame, frame], content: [...held.content, content] });
      }
      await context.close();
    }
  }
  for (const [name, { frame, content }] of times) {
    console.log(
      `tap on "${name}": next frame after ${median(frame).toFixed(0)} ms, content after ${median(content).toFixed(0)} ms`,
    );
  }
}

/** Runs in the browser page, before the tap. */
function timeNextTap(shown: string) {
  const isThere = () => {
    const found = document.evaluate(
      shown.startsWith('//') ? shown : `//*[text()="${shown}"]`,
      document,
      null,
      XPathResult.ORDERED_NODE_SNAPSHOT_TYPE,
      null,
    );
    for (let i = 0; i < found.snapshotLength; i++) {
      const element = found.snapshotItem(i) as HTMLElement;
      const { left, right, top, width } = element.getBoundingClientRect();
      if (width && left < innerWidth && right > 0 && top < innerHeight && element.checkVisibility()) return true;
    }
    return false;
  };
  if (isThere()) throw new Error(`"${shown}" stands there before the tap`);
  const scope = window as unknown as { measured: Promise<{ frame: number; content: number }> };
  scope.measured = new Promise((resolve, reject) => {
    const begin = () => {
      const start = performance.now();
      // The browser reports when the frame that responds to a tap was painted, rounded to 8 ms.
      const painted = new Promise<number>((resolve) =>
        new PerformanceObserver((entries) => {
          const click = entries.getEntriesByName('click')[0];
          if (click) resolve(click.startTime + click.duration - start);
        }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit),
      );
      let changed = true; // searches only after a change, since searching takes time too
      new MutationObserver(() => (changed = true)).observe(document, {
        subtree: true,
        childList: true,
        attributes: true,
      });
      const look = () =>
        requestAnimationFrame(() =>
          // After the frame has been painted.
          setTimeout(() => {
            if ((changed || document.getAnimations().length) && isThere()) {
              const content = performance.now() - start;
              void painted.then((frame) => resolve({ frame, content }));
            } else if (performance.now() - start > 30_000) reject(new Error(`"${shown}" doesn't come`));
            else {
              changed = false;
              look();
            }
          }),
        );
      look();
    };
    addEventListener('touchend', begin, { capture: true, once: true });
  });
}
