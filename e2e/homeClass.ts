import type { Page } from 'playwright-core';

import { becomes, field, press, tap } from './steps';

const firstDay = (page: Page) => page.getByRole('button', { name: /^\d+월 \d+일$/, disabled: false }).last();

/** The description of this product contains a link to the home class. */
export const homeClassPath = '/ShopProductDetail/1001';
export async function openHomeClass(page: Page) {
  await tap(page, page.frameLocator('iframe[title="내용"]').first().getByText('옐루홈 예약하기'));
  await field(page, '상세주소를 입력해주세요').fill('101동 1203호');
}

/** Chooses the first free day, and this time on it. */
export async function chooseDay(page: Page, time: string) {
  await page.getByText('수업날짜를 선택해주세요').last().waitFor();
  if (!(await firstDay(page).isVisible())) await press(page, '다음'); // this month is nearly over
  await tap(page, firstDay(page));
  const hour = page.getByRole('radio', { name: time });
  await becomes(async () => ((await hour.boundingBox())?.y ?? Infinity) < 700, true); // scrolled above the button
  await tap(page, hour);
}

export async function chooseTeacher(page: Page) {
  await tap(page, page.getByText('이하나선생님입니다.').last());
  await press(page, '선택하기');
}
