import type { Browser } from 'playwright-core';

import { phone as screen } from '../e2e/steps';

const SLOWED = 4;

/** A parent's phone: its screen, her place, and a processor slowed four times. */
export async function phone(browser: Browser, slowed = SLOWED) {
  const context = await browser.newContext({
    ...screen,
    permissions: ['geolocation'],
    geolocation: { latitude: 37.491, longitude: 126.9255 },
  });
  await context.addInitScript('globalThis.__name = (it) => it'); // the loader of these files marks functions with it
  await context.addInitScript(() => {
    localStorage.setItem('@isConfirmPermission', 'true');
    localStorage.setItem('@popupNoticeDismissDate', JSON.stringify({ saveDate: new Date() }));
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowed });
  return { context, page, session };
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
