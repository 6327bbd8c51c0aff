import { strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import { becomes, cardPayment, choose, dismiss, field, open, press, waitForText, scrollTo, tap, text } from './steps';
import { walk, type Walk } from './walk';

// When a screen changes something, or finds it changed, the open screens below it show the new state.

const visibleText = (page: Page, content: string | RegExp) => page.getByText(content).filter({ visible: true });
const paid = { resveSttus: 'RE01', cancelPosblAt: 'Y' };
const countPayButtons = (page: Page) => page.getByText('지금 결제하기', { exact: true }).count();

/** Opens the only unpaid fee of the member, from the list of her classes. */
async function openFee({ page, address, control, networkIdle }: Walk) {
  for (const key of ['T3008', 'T3009', 'T3010', 'T3011']) await control('patch', { table: 'fees', key, values: paid });
  await open(page, address, { member: 'parent', at: '/MyClassInfo' });
  await scrollTo(page, text(page, '지금 결제하기'));
  await press(page, '지금 결제하기');
  await tap(page, page.getByRole('checkbox', { name: '주문 내용을 확인하였으며, 결제에 동의합니다.' }));
  await networkIdle();
}

walk('a fee that was paid on another phone is no longer asked for', async (given) => {
  const { page, control } = given;
  await openFee(given);
  await control('patch', { table: 'fees', key: 'T3001', values: paid });
  await press(page, '35,000원 결제하기');
  await dismiss(page, '이미 결제된 교구비입니다.');
  await becomes(() => countPayButtons(page), 0);
});

walk('a fee that the card company approves late is no longer asked for', async (given) => {
  const { page, control } = given;
  await openFee(given);
  await press(page, '35,000원 결제하기');
  await cardPayment(page).getByRole('button', { name: '결제 승인' }).waitFor();
  await page.goBack();
  await page.locator('iframe').waitFor({ state: 'detached' });
  await page.goBack();
  await page.waitForURL('**/MyClassInfo');
  await page.waitForTimeout(1000);
  equal(await countPayButtons(page), 1);
  await control('patch', { table: 'fees', key: 'T3001', values: paid });
  await becomes(() => countPayButtons(page), 0);
});

walk('a board counts the comment of somebody who goes back at once', async ({ page, address, control }) => {
  await open(page, address, { member: 'parent', at: '/Community' });
  await waitForText(page, '거실 끝에서 끝까지');
  const count = async () =>
    Number(
      /\d+/.exec(
        (await visibleText(page, /^댓글 \d+$/)
          .first()
          .textContent()) ?? '',
      )?.[0],
    );
  const before = await count();
  await tap(page, text(page, /거실 끝에서/));
  await waitForText(page, '축하드려요! 정말 기쁘셨겠어요.');
  await control('next', { path: '/v1/bbs', times: 0, delayMs: 500 });
  const box = page.getByRole('textbox', { name: '댓글' }).last();
  await box.fill('저도 축하드려요');
  await press(page, '등록');
  await becomes(() => box.inputValue(), '');
  await press(page, '뒤로');
  await becomes(count, before + 1);
});

walk('a deleted notice disappears from the card of its class', async ({ page, address, control }) => {
  await open(page, address, { member: 'parent', at: '/MyClassInfo' });
  const notice = page.getByText('이번 주 준비물을 확인해 주세요');
  await scrollTo(page, notice.first());
  await control('patch', { table: 'articles', key: '2501', values: { useAt: 'N' } });
  await tap(page, notice.first());
  await dismiss(page, '블라인드 된 게시글이거나, 삭제된 게시글입니다.');
  await becomes(() => notice.count(), 0);
});

walk('a switch shows the stored state, even if responses are slow', async ({ page, address }) => {
  await open(page, address, { member: 'parent', at: '/SettingApp' });
  const consent = page.getByRole('switch').last();
  const isOn = () => consent.getAttribute('aria-checked');
  const before = await isOn();
  let delay = 3000; // only for the first response
  await page.route('**/push-setup-list', async (route) => {
    const [response, time] = [await route.fetch(), delay];
    delay = 0;
    await page.waitForTimeout(time);
    await route.fulfill({ response }).catch(() => undefined);
  });
  await tap(page, consent);
  await page.waitForTimeout(900);
  await tap(page, consent);
  await page.waitForTimeout(4000);
  equal(await isOn(), before);
});

walk('a saved form leads back to the new data, even if responses are slow', async (given) => {
  const { page, address, control } = given;
  await open(page, address, { member: 'parent', at: '/ChildrenManagement' });
  await press(page, '김하준 수정');
  await tap(page, page.getByRole('checkbox', { name: /필수/, checked: false }));
  const name = field(page, '이름 입력');
  await name.fill('김하늘');
  await control('next', { path: '/v1/chldrn/list', delayMs: 1000 });
  await press(page, '수정');
  await name.waitFor({ state: 'detached' });
  equal(await page.getByText('김하늘').count(), 1);
});

walk('a cancelled order is loaded again once', async ({ page, address, calls }) => {
  await open(page, address, { member: 'parent', at: '/MyShopOrderDetail/P00001' });
  await press(page, '주문취소');
  await choose(page, '취소 사유 선택', '단순 변심');
  const loads = async () => (await calls('/v1/mypage/myOrderProduct-one')).length;
  const before = await loads();
  await press(page, '취소 요청');
  await waitForText(page, '총 취소 금액');
  await page.waitForTimeout(1000);
  equal(await loads(), before + 1);
});
