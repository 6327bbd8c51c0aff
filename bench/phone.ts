import type { Browser } from 'playwright-core';

import { phone as screen } from '../e2e/steps';

const CPU_SLOWDOWN = 4;

/** Opens a page as on a parent's phone: the same screen size, a location, and a slower processor. */
export async function openPhonePage(browser: Browser, slowdown = CPU_SLOWDOWN) {
  const context = await browser.newContext({
    ...screen,
    permissions: ['geolocation'],
    geolocation: { latitude: 37.491, longitude: 126.9255 },
  });
  await context.addInitScript('globalThis.__name = (it) => it'); // functions compiled by tsx call it
  await context.addInitScript(() => {
    localStorage.setItem('@isConfirmPermission', 'true');
    localStorage.setItem('@popupNoticeDismissDate', JSON.stringify({ saveDate: new Date() }));
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { context, page, session };
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
