import { mkdirSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { stripVTControlCharacters } from 'node:util';

import { chromium, type Browser, type BrowserContext, type Page, type Request } from 'playwright-core';

import { start } from '../backend/server';
import { findChromium } from '../scripts/chromium.mjs';

import { phone } from './steps';

export type Walk = {
  page: Page;
  context: BrowserContext;
  address: string;
  /** Turns one of the backend's switches, as `control('next', { path: '/v1/shop', status: 500 })`. */
  control: (name: string, values?: object) => Promise<unknown>;
  /** The connection breaks in the next such change; with 'after', when the work is done and only the answer is missing. */
  lose: (path: string, drop?: 'after') => Promise<unknown>;
  /** The calls that the backend has answered since the walk began. */
  calls: (path?: string) => Promise<{ method: string; path: string; status: number; members: unknown }[]>;
  /** Waits until the page has asked nothing for a moment, and knows all the answers. */
  quiet: () => Promise<void>;
};

let browser: Browser | undefined;
let server: Awaited<ReturnType<typeof start>> | undefined;

before(async () => {
  server = await start(0);
  browser = await chromium.launch({
    executablePath: findChromium(),
    // Each walk has a window of its own. Nobody sees its address bar, whose lists take more time than many a walk.
    // In a frame with a process of its own, the click after a driver's touch lies off by the frame's place in the page.
    args: ['--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,Translate,PaintHolding,IsolateSandboxedIframes'],
  });
});
after(async () => {
  await browser?.close();
  server?.close();
});

/**
 * How often a walk may be begun: a net for machines with much else to do. Whoever allows more than one looks at what the
 * log says of them, since a walk that falls now and then tells of a fault.
 */
const TRIES = Number(process.env.WALK_TRIES ?? 1);

/** One walk through the built application on a phone's screen, from fresh data; keeps a picture when it fails. */
export function walk(name: string, steps: (walk: Walk) => Promise<void>, { confirmed = true } = {}) {
  test(name, { timeout: 300_000 }, async () => {
    for (let left = TRIES; ;) {
      try {
        return await begin(name, steps, confirmed);
      } catch (failure) {
        left -= 1;
        if (left < 1) throw failure;
        console.log(`Needed a second try: "${name}", after ${inALine(failure)}`);
      }
    }
  });
}

/** Where in the walk it came up, and what it says. */
function inALine(failure: unknown) {
  const { stack = '', message } = failure instanceof Error ? failure : new Error(String(failure));
  const [place = 'a failure'] = /\w+\.test\.ts:\d+/.exec(stack) ?? [];
  return `${place}: ${stripVTControlCharacters(message).replace(/\s+/g, ' ').trim().slice(0, 300)}`;
}

async function begin(name: string, steps: (walk: Walk) => Promise<void>, confirmed: boolean) {
  const { address } = server!;
  const control: Walk['control'] = async (path, values = {}) => {
    const answer = await fetch(`${address}/control/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(values),
    });
    if (!answer.ok) throw new Error(`/control/${path} answered ${answer.status}`);
    return answer.json();
  };
  const lose: Walk['lose'] = (path, drop) => control('next', { path, method: 'POST', drop: drop ?? true });
  await control('reset');
  const context = await browser!.newContext(phone);
  if (confirmed) {
    await context.addInitScript(() => {
      if (!localStorage.getItem('@isConfirmPermission')) localStorage.setItem('@isConfirmPermission', 'true');
    });
  }
  await context.grantPermissions([]); // each question for another is answered with no
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  const calls: Walk['calls'] = async (path = '') => {
    const log = (await (await fetch(`${address}/control/log`)).json()) as Awaited<ReturnType<Walk['calls']>>;
    return log.filter((call) => call.path.includes(path));
  };
  const asked = new Set<Request>();
  page.on('request', (request) => request.url().includes('/api/') && asked.add(request));
  page.on('requestfinished', (request) => asked.delete(request));
  page.on('requestfailed', (request) => asked.delete(request));
  const quiet = async () => {
    for (let since = Date.now(); Date.now() - since < 400; await setTimeout(50)) if (asked.size > 0) since = Date.now();
  };
  try {
    await steps({ page, context, address, control, lose, calls, quiet });
  } catch (failure) {
    mkdirSync('e2e/failures', { recursive: true });
    await page.screenshot({ path: `e2e/failures/${name.replace(/[^\p{L}\p{N}]+/gu, '-')}.png` }).catch(() => {});
    throw failure;
  } finally {
    await context.close();
  }
}
