import { strictEqual as equal } from 'node:assert';
import { setTimeout } from 'node:timers/promises';

import type { Locator } from 'playwright-core';

import { settledValue, button, waitUntilPressable, field, isAt, open, press, pressAgain, tap, text } from './steps';
import { walk } from './walk';

/** Taps the same place several times, as an impatient thumb does, even if another screen has appeared there. */
async function quickTaps(control: Locator, { pause = 150, count = 2 } = {}) {
  await waitUntilPressable(control);
  const box = (await control.boundingBox())!;
  const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }];
  const finger = await control.page().context().newCDPSession(control.page());
  const begin = Date.now();
  const taps: Promise<unknown>[] = [];
  // The taps don't wait for each other: a thumb doesn't wait for a busy application or machine either.
  for (let time = begin; time < begin + count * pause; time += pause) {
    await setTimeout(time - Date.now());
    const timestamp = time / 1000;
    taps.push(
      finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp }),
      finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp }),
    );
  }
  await Promise.all(taps);
}

walk('a double tap on the search for an id keeps what was found', async ({ page, address }) => {
  await open(page, address, { at: '/Login' });
  await press(page, '아이디 찾기');
  await field(page, '-없이 숫자만 입력').fill('01011110001');
  await press(page, '인증번호 받기');
  await field(page, '인증번호 입력').fill('123456');
  await quickTaps(button(page, '아이디 찾기'));
  await page.getByRole('radio').first().waitFor();
  await page.waitForTimeout(500); // time for the second tap to do harm
  equal(await button(page, '로그인').isVisible(), true);
  equal((await page.getByRole('radio').count()) > 0, true);
});

walk('a double tap on the sign-in opens nothing that lies under it', async ({ page, address }) => {
  await open(page, address, { at: '/ShopProductDetail/1001' });
  await press(page, '찜');
  await press(page, '확인');
  await field(page, '아이디(이메일)').waitFor();
  await field(page, '아이디(이메일)').fill('parent@yelu.test');
  await field(page, '비밀번호').fill('Yelu2580!');
  await quickTaps(button(page, '로그인'), { pause: 250 });
  await page.waitForURL('**/ShopProductDetail/1001');
  await page.waitForTimeout(800);
  await isAt(page, '/ShopProductDetail/1001');
  equal(await page.getByRole('dialog').count(), 0);
});

walk('three quick taps open one screen, not what lies under the finger there', async ({ page, address }) => {
  await open(page, address);
  for (const pause of [80, 120, 180, 250]) {
    await quickTaps(button(page, '옐루몰'), { pause, count: 4 });
    await page.waitForURL('**/Shop');
    await page.waitForTimeout(800);
    await isAt(page, '/Shop');
    await page.evaluate(() => history.back());
    await page.waitForURL('**/Home');
  }
});

walk('impatient presses send one message; a late one can be waited for', async ({ page, address, control, calls }) => {
  await open(page, address, { at: '/Login' });
  await press(page, '아이디 찾기');
  await field(page, '-없이 숫자만 입력').fill('01011110001');
  await control('next', { path: '/v1/authno/send-authno', held: true });
  for (let i = 0; i < 3; i++) await pressAgain(page, '인증번호 받기');
  await control('release');
  await text(page, '인증번호가 발송되었습니다.').waitFor();
  equal((await calls('/v1/authno/send-authno')).length, 1);
  await isAt(page, '/Login');
});

walk(
  'a focus change during the transition between two tabs does not scroll to another page',
  async ({ page, address }) => {
    await open(page, address, { at: '/ShopCart', member: 'parent' });
    const tab = (name: RegExp) => page.getByRole('tab', { name, includeHidden: true }).last();
    const left = async () => Math.round((await tab(/특강/).boundingBox())!.x);
    await tap(page, tab(/프로그램/));
    await tab(/특강/).waitFor();
    const place = await settledValue(page, left);
    for (const pause of [0, 20, 40, 60, 80, 100]) {
      await tap(page, tab(/옐루몰/));
      equal((await settledValue(page, left)) > place, true);
      await tap(page, tab(/프로그램/));
      await page.waitForTimeout(pause);
      await tab(/특강/).focus(); // the browser scrolls to the focused tab
      equal(await settledValue(page, left), place);
    }
    // When something on a moving screen gets the focus, the browser may scroll to another page.
    await tap(page, tab(/옐루몰/));
    const away = await settledValue(page, left);
    await tab(/특강/).evaluate((control) => control.scrollIntoView());
    equal(await settledValue(page, left), away);
  },
);

walk('an icon can be pressed while the settings of the animated icons load', async ({ page, address }) => {
  let answer = () => {};
  const pressed = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/comm/code?*', (route) => pressed.then(() => route.continue()));
  await open(page, address);
  await waitUntilPressable(button(page, '옐루몰'));
  const asked = page.waitForResponse('**/comm/code?*');
  await button(page, '옐루몰').hover();
  await page.mouse.down();
  answer();
  await asked;
  await page.waitForTimeout(200);
  await page.mouse.up();
  await page.waitForURL('**/Shop');
});
