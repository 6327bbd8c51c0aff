import type { Page } from 'playwright-core';

import { press, scrollTo, tap, text } from './steps';

/** The order's card in the history of fees. */
export async function openOrder(page: Page, orderId: string) {
  const order = page.getByRole('button', { name: orderId }).first(); // the page that is being left names it too
  await scrollTo(page, order);
  await tap(page, order);
}

/** From the member's classes to the form that moves a paid fee. */
export async function openTransfer(page: Page) {
  const card = page.getByText('옐루챔프 2단계');
  await scrollTo(page, card);
  await tap(page, card.locator('xpath=following::*[text()="교구/재료비 이관 신청"][1]'));
}
export async function searchCentres(page: Page) {
  await page.getByPlaceholder('예) 관악구').fill('문화센터');
  await press(page, '검색');
}
/** In the first box that nothing is chosen in yet. */
export async function chooseNext(page: Page, option: string) {
  await tap(page, page.getByText('선택', { exact: true }).filter({ visible: true }).first());
  await tap(page, text(page, option));
}
