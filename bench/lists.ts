import type { Browser } from 'playwright-core';

import { db, reset } from '../backend/data/tables';
import { open } from '../e2e/steps';

import { median, openPhonePage } from './phone';

const RUNS = 3;
const ENTRIES = 1000;
/** Scrolled between two frames: as fast as after a strong swipe. */
const PIXELS_PER_FRAME = 60;

/** The longest list of each area, and how to fill it. */
const lists: { name: string; at: string; call: string; fill: () => void }[] = [
  { name: 'products', at: '/Shop', call: '/v1/shop/permitProduct-list', fill: () => fill('products', 'prductId') },
  { name: 'videos', at: '/TubeYelu/율동', call: '/v1/tube/ctgry', fill: () => fill('videos', 'tubeNo') },
  { name: 'articles', at: '/Community', call: '/v1/bbs/list', fill: () => fill('articles', 'bbsNo') },
  {
    name: 'places',
    at: '/LocationList/all/srchTy=S',
    call: '/v1/ylsearch/class-place-list',
    fill: () => fill('places', 'bcncNo'),
  },
  { name: 'notices', at: '/Notice', call: '/v1/notice/get-list', fill: () => fill('notices', 'noticeNo') },
  {
    name: 'orders',
    at: '/MyShopOrder',
    call: '/v1/mypage/myOrderProduct-list',
    fill: () => fill('orders', 'orderId', (no) => `P${no}`),
  },
];

/**
 * Adds copies of a table's records, each with its own number, until every filtered list is long enough. Each copy also
 * has its own time, since lists show the newest first: copies with the same time would follow each other hundreds of
 * times.
 */
function fill<Name extends keyof typeof db>(name: Name, key: string, keyOf: (no: number) => unknown = (no) => no) {
  const rows = db[name] as Record<string, unknown>[];
  const seeded = [...rows];
  for (let no = 0; no < ENTRIES * 12; no++) {
    const row = seeded[no % seeded.length]!;
    const time = new Date(Date.now() - no * 60_000).toISOString().slice(0, 19);
    const registDt = typeof row.registDt === 'string' ? time.replace('T', row.registDt[10]!) : undefined;
    rows.push({ ...row, ...(registDt && { registDt }), [key]: keyOf(200_000 + no) });
  }
}

type Call = { path: string; members: { pageNum: string; pageSize: string } };

/** Scrolls past a thousand entries, loading page after page on the way. */
async function scrollThrough(browser: Browser, address: string, { at, call }: (typeof lists)[number]) {
  const { context, page } = await openPhonePage(browser);
  await open(page, address, { member: 'parent', at });
  const loaded = async () => {
    const log = (await (await fetch(`${address}/control/log`)).json()) as Call[];
    const last = log.findLast(({ path }) => path.includes(call))?.members;
    return last ? Number(last.pageNum) * Number(last.pageSize) : 0;
  };
  while (!(await loaded())) await page.waitForTimeout(100);
  await page.waitForTimeout(3000); // as if a parent looked at it first; the application prefetches meanwhile
  const frames: number[] = [];
  while ((await loaded()) < ENTRIES) {
    const more = await page.evaluate(async (step) => {
      const longest = [...document.querySelectorAll('div')]
        .filter((element) => ['auto', 'scroll'].includes(getComputedStyle(element).overflowY))
        .sort((a, b) => b.scrollHeight - a.scrollHeight)[0]!;
      const times: number[] = [];
      let before = await new Promise(requestAnimationFrame);
      for (let frame = 0; frame < 100; frame++) {
        longest.scrollTop += step;
        const now = await new Promise(requestAnimationFrame);
        times.push(now - before);
        before = now;
      }
      return times;
    }, PIXELS_PER_FRAME);
    frames.push(...more);
    if (frames.length > 20_000) throw new Error(`${at} doesn't load on`);
  }
  await context.close();
  return { longest: Math.max(...frames), late: frames.filter((time) => time > 50).length, count: frames.length };
}

export async function measureLists(browser: Browser, address: string, only?: string) {
  for (const list of lists) {
    if (only && only !== list.name) continue;
    const runs = [];
    for (let run = 0; run < RUNS; run++) {
      await fetch(`${address}/control/reset`, { method: 'POST' });
      list.fill();
      runs.push(await scrollThrough(browser, address, list));
    }
    const [longest, late] = [median(runs.map((run) => run.longest)), median(runs.map((run) => run.late))];
    console.log(
      `longest frame over ${ENTRIES} ${list.name}: ${longest.toFixed(0)} ms; ${late} of ${runs[0]!.count} above 50 ms`,
    );
  }
  reset();
}
