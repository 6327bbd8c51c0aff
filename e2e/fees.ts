import type { Page } from 'playwright-core';

import { press, scrollTo, tap, text } from './steps';

/** Opens an order from the history of fees. */
export async function openOrder(page: Page, orderId: string) {
  const order = page.getByRole('button', { name: orderId }).first(); // the page that is closing also shows this id
  await scrollTo(page, order);
  await tap(page, order);
}

/** Opens the form that moves a paid fee to another class, from the list of the member's classes. */
export async function openTransfer(page: Page) {
  const card = page.getByText('옐루챔프 2단계');
  await scrollTo(page, card);
  await tap(page, card.locator('xpath=following::*[text()="교구/재료비 이관 신청"][1]'));
}
export async function searchCentres(page: Page) {
  await page.getByPlaceholder('예) 관악구').fill('문화센터');
  await press(page, '검색');
}
/** Chooses this option in the first select box that is still empty. */
export async function chooseInNextBox(page: Page, option: string) {
  await tap(page, page.getByText('선택', { exact: true }).filter({ visible: true }).first());
  await tap(page, text(page, option));
}
