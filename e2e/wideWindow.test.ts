import { deepStrictEqual as same } from 'node:assert';

import type { Locator } from 'playwright-core';

import { settledValue, button, open, press, waitForText, tap } from './steps';
import { walk } from './walk';

const wide = { width: 1104, height: 884 };
/** The application's column: as wide as a phone, in the middle of the window. */
const column = { x: 337, width: 430 };
const place = async (target: Locator) => {
  const { x, y, width } = (await settledValue(target.page(), () => target.boundingBox()))!;
  return { x: Math.round(x), y: Math.round(y), width: Math.round(width) };
};

walk(
  'a wide window shows the application in the middle, but photos and films at full width',
  async ({ page, address }) => {
    await page.setViewportSize(wide);
    await open(page, address, { member: 'parent', at: '/Community' });
    await waitForText(page, '촉감 놀이공 후기');
    await page.mouse.move(552, 500);
    await page.mouse.wheel(0, 150);
    const photo = page.getByRole('button', { name: '사진 1' }).first();
    const before = await place(photo);
    same({ x: before.x, width: before.width }, { x: column.x + 20, width: column.width - 40 });
    await tap(page, photo);
    const picture = page.getByRole('img', { name: '사진 1' }).last();
    same(await place(picture), { x: 0, y: 64, width: wide.width });
    await press(page, '닫기');
    same(await place(photo), before); // the list below the viewer has kept its width

    await page.goto(`${address}/MyClassInfo`);
    await press(page, '필터');
    const hour = button(page, /^종료 시간/);
    await tap(page, hour);
    const box = await place(hour);
    const menu = await place(page.getByRole('menu'));
    same({ x: menu.x, width: menu.width }, { x: box.x, width: box.width });

    await page.goto(`${address}/TubePlayer/1`);
    same(await place(page.locator('video')), { x: 0, y: 0, width: wide.width });
  },
);
