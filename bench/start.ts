import type { Browser } from 'playwright-core';

import { median, openPhonePage } from './phone';

const RUNS = 7;

/** The time until a text is visible, and the size of the scripts that were loaded by then. */
async function firstText(browser: Browser, address: string, text: string) {
  const { context, page, session } = await openPhonePage(browser);
  await session.send('Runtime.enable');
  await session.send('Runtime.addBinding', { name: 'report' });
  const reported = new Promise<number>((resolve) =>
    session.on('Runtime.bindingCalled', ({ payload }) => resolve(Number(payload))),
  );
  await page.addInitScript((wanted) => {
    const { report } = globalThis as unknown as { report: (time: string) => void };
    new MutationObserver((_, watch) => {
      for (const element of document.querySelectorAll('#root div')) {
        if (element.childElementCount || element.textContent !== wanted) continue;
        const { left, right, top, bottom } = element.getBoundingClientRect();
        if (left < 0 || right > innerWidth || top < 0 || bottom > innerHeight) continue; // for example in the closed menu
        watch.disconnect();
        requestAnimationFrame(() => report(String(performance.now()))); // the frame that draws it
        return;
      }
    }).observe(document, { childList: true, subtree: true });
  }, text);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await reported;
  const script = await page.evaluate((until) => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return files
      .filter((file) => file.name.endsWith('.js') && file.responseEnd <= until)
      .reduce((sum, file) => sum + file.decodedBodySize, 0);
  }, time);
  await context.close();
  return { time, script };
}

export async function compareStarts(browser: Browser, ours: string, empty: string) {
  const runs = { ours: [] as { time: number; script: number }[], empty: [] as { time: number; script: number }[] };
  for (let run = 0; run < RUNS; run++) {
    runs.ours.push(await firstText(browser, ours, '커뮤니티')); // the home tab's first icon
    runs.empty.push(await firstText(browser, empty, '첫 화면'));
  }
  for (const [label, what, unit, size] of [
    ['first text of the home tab', 'time', 's', 1000],
    ['scripts loaded until then', 'script', 'MB', 1e6],
  ] as const) {
    const [own, least] = [runs.ours, runs.empty].map((side) => median(side.map((run) => run[what])) / size) as [
      number,
      number,
    ];
    console.log(
      `${label}: ${own.toFixed(2)} ${unit}, empty application ${least.toFixed(2)} ${unit}, ${(own / least).toFixed(2)} times`,
    );
  }
}
