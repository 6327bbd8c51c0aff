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
  /** Sets one of the stand-in's switches: `control('next', { path: '/v1/shop', status: 500 })` fails the next call. */
  control: (name: string, values?: object) => Promise<unknown>;
  /** Breaks the connection of the next POST to this path. With 'after', the work is done and only the response is lost. */
  dropConnection: (path: string, drop?: 'after') => Promise<unknown>;
  /** The requests that the backend has answered since the walk began. */
  calls: (path?: string) => Promise<{ method: string; path: string; status: number; members: unknown }[]>;
  /** Waits until the page has had no open request for a moment. */
  networkIdle: () => Promise<void>;
};

let browser: Browser | undefined;
let server: Awaited<ReturnType<typeof start>> | undefined;

before(async () => {
  server = await start(0);
  browser = await chromium.launch({
    executablePath: findChromium(),
    // Each walk opens a window. The suggestion lists of its address bar would take longer to load than many walks run.
    // With frames in separate processes, the click after a simulated touch misses by the frame's offset in the page.
    args: ['--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup,Translate,PaintHolding,IsolateSandboxedIframes'],
  });
});
after(async () => {
  await browser?.close();
  server?.close();
});

/**
 * How many attempts a walk has. More than one helps on overloaded machines, but read what the log says about second
 * tries: a walk that fails now and then points to a fault.
 */
const ATTEMPTS = Number(process.env.WALK_TRIES ?? 1);

/** Runs one walk through the built application on a phone's screen, with fresh data. Saves a screenshot if it fails. */
export function walk(name: string, steps: (walk: Walk) => Promise<void>, { confirmed = true } = {}) {
  test(name, { timeout: 300_000 }, async () => {
    for (let left = ATTEMPTS; ;) {
      try {
        return await runOnce(name, steps, confirmed);
      } catch (failure) {
        left -= 1;
        if (left < 1) throw failure;
        console.log(`Needed a second try: "${name}", after ${describeFailure(failure)}`);
      }
    }
  });
}

/** The line of the walk that failed, and the error message. */
function describeFailure(failure: unknown) {
  const { stack = '', message } = failure instanceof Error ? failure : new Error(String(failure));
  const [place = 'a failure'] = /\w+\.test\.ts:\d+/.exec(stack) ?? [];
  return `${place}: ${stripVTControlCharacters(message).replace(/\s+/g, ' ').trim().slice(0, 300)}`;
}

async function runOnce(name: string, steps: (walk: Walk) => Promise<void>, confirmed: boolean) {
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
  const dropConnection: Walk['dropConnection'] = (path, drop) =>
    control('next', { path, method: 'POST', drop: drop ?? true });
  await control('reset');
  const context = await browser!.newContext(phone);
  if (confirmed) {
    await context.addInitScript(() => {
      if (!localStorage.getItem('@isConfirmPermission')) localStorage.setItem('@isConfirmPermission', 'true');
    });
  }
  await context.grantPermissions([]); // the browser then denies every permission without asking
  const page = await context.newPage();
  page.setDefaultTimeout(30_000);
  const calls: Walk['calls'] = async (path = '') => {
    const log = (await (await fetch(`${address}/control/log`)).json()) as Awaited<ReturnType<Walk['calls']>>;
    return log.filter((call) => call.path.includes(path));
  };
  const openRequests = new Set<Request>();
  page.on('request', (request) => request.url().includes('/api/') && openRequests.add(request));
  page.on('requestfinished', (request) => openRequests.delete(request));
  page.on('requestfailed', (request) => openRequests.delete(request));
  const networkIdle = async () => {
    for (let since = Date.now(); Date.now() - since < 400; await setTimeout(50))
      if (openRequests.size > 0) since = Date.now();
  };
  try {
    await steps({ page, context, address, control, dropConnection, calls, networkIdle });
  } catch (failure) {
    mkdirSync('e2e/failures', { recursive: true });
    await page.screenshot({ path: `e2e/failures/${name.replace(/[^\p{L}\p{N}]+/gu, '-')}.png` }).catch(() => {});
    throw failure;
  } finally {
    await context.close();
  }
}
