import { strictEqual as equal } from 'node:assert';

import { chooseDay, chooseTeacher, homeClassPath, openHomeClass } from './homeClass';
import {
  button,
  cardPayment,
  choose,
  waitUntilPressable,
  dismiss,
  endPayment,
  field,
  fillOrder,
  open,
  press,
  pressAgain,
  waitForText,
  scrollTo,
  signIn,
  tap,
  tapTwice,
  text,
} from './steps';
import { walk } from './walk';

const applicant = '신청하시는 분(보호자) 이름을 입력해주세요\u200b';
const pay = /결제하기$/;

walk('a class paid with a coupon is in the history, and is cancelled at the second attempt', async (steps) => {
  const { page, address, control } = steps;
  await open(page, address, { member: 'parent', at: '/MyClassOrder' });
  for (const status of ['예약완료', '취소접수']) await waitForText(page, status);
  await tap(page, page.getByRole('button', { name: '상세 보기' }).first()); // the class of the newest order
  await press(page, '예약하기');
  await press(page, '자녀 선택');
  await tap(page, page.getByRole('menuitem', { name: /김서아/ }));
  await press(page, '예약하기');

  await field(page, applicant).fill('김옐루');
  equal(await button(page, pay).textContent(), '80,000원 결제하기');
  await tap(page, text(page, '쿠폰적용'));
  await press(page, '쿠폰 선택');
  await tap(page, page.getByRole('option').nth(1));
  await press(page, '적용');
  await press(page, '적용하기');
  await text(page, '0원 할인').waitFor({ state: 'detached' });
  const amount = (await button(page, pay).textContent())!.replace(' 결제하기', '');
  equal(amount === '80,000원', false);
  await press(page, pay);
  await cardPayment(page).getByText(amount).waitFor();
  await endPayment(page, '결제 승인');

  await page.getByText(/^예약번호 : /).waitFor();
  await press(page, '예약확인');
  await page.waitForURL('**/MyClassOrderDetail/**');
  await waitForText(page, amount.replace('원', ' 원'));
  await press(page, '결제취소');
  await choose(page, '취소 사유 선택', '단순 변심');
  await control('next', { path: '/v1/mypage/myOrder-cancl', status: 400, message: '이미 취소된 주문입니다.' });
  await press(page, '취소 요청');
  await dismiss(page, '이미 취소된 주문입니다.');
  await pressAgain(page, '취소 요청');
  await waitForText(page, '총 취소 금액');
  equal(await button(page, '결제취소').count(), 0);
});

walk('a home class is booked from the description of a product, and paid', async ({ page, address }) => {
  await open(page, address, { at: homeClassPath, member: 'parent' });
  await openHomeClass(page);
  await press(page, /^선생님/);
  await chooseTeacher(page);
  await chooseDay(page, '오후 2:00');
  await press(page, '선택하기');
  await tap(page, page.getByRole('checkbox', { name: /김서아/ }));
  await press(page, '선택하기');
  await press(page, '주문하기');

  await field(page, applicant).fill('김옐루');
  await press(page, pay);
  await cardPayment(page).getByText('콩콩쌤 옐루홈 수업').waitFor();
  await endPayment(page, '결제 승인');
  await press(page, '예약확인');
  await waitForText(page, '옐루홈 유의사항');
  await waitForText(page, '1회차');
  await press(page, '뒤로');
  await page.getByText(/^예약번호 : /).waitFor();
  await page.goBack(); // skips the steps of the booking
  await waitUntilPressable(page.frameLocator('iframe[title="내용"]').first().getByText('옐루홈 예약하기'));
});

walk('every order of the mall with its state; a parcel is followed, an order cancelled', async (steps) => {
  const { page, address } = steps;
  await open(page, address, { member: 'parent', at: '/MyShopOrder' });
  await waitForText(page, 'P00001');
  // In the order of the list, newest first: the end of the page has the same words again, in an explanation.
  for (const state of ['제품준비중', '배송중', '배송완료', '주문취소', '배송지연']) {
    await scrollTo(page, page.getByText(state, { exact: true }).first());
    await waitForText(page, state);
  }

  await page.mouse.wheel(0, -20_000);
  await press(page, /P00002/);
  // The list that is closing has the same buttons.
  await tapTwice(page, text(page, /^주문번호 P00002$/).locator('xpath=following::*[text()="배송조회"][1]'));
  await page.frameLocator('iframe[title="내용"]').last().getByText('배송').first().waitFor();
  await press(page, '닫기');
  equal(await button(page, '주문취소').count(), 0); // an order that was shipped can't be cancelled
  await press(page, '뒤로');

  await press(page, /P00001/);
  await press(page, '주문취소');
  await choose(page, '취소 사유 선택', '기타');
  await page.waitForFunction(() => document.activeElement instanceof HTMLTextAreaElement);
  await page.keyboard.type('색이 마음에 들지 않아요');
  await press(page, '취소 요청');
  await waitForText(page, '총 취소 금액');
  await press(page, '뒤로');
  await page.waitForURL('**/MyShopOrder');
  // The newest order comes first, and both of its products are cancelled.
  await page.waitForFunction(() => /P00001\D*주문취소\D[^]*주문취소[^]*P00002/.test(document.body.innerText));
});

walk('a payment is confirmed although the session and the network were lost meanwhile', async (steps) => {
  const { page, context, address, control } = steps;
  await open(page, address, { member: 'parent', at: '/ShopProductDetail/1021' });
  await press(page, '구매하기');
  await press(page, '바로구매');
  await fillOrder(page);
  await press(page, pay);
  await cardPayment(page).getByText('결제 승인').waitFor();
  await control('expire', { mberId: '1001', what: 'session' });
  await context.setOffline(true);
  await waitForText(page, '네트워크 연결을 확인해주세요.');
  await context.setOffline(false);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await endPayment(page, '결제 승인');

  await page.getByText(/^주문번호 : P/).waitFor();
  await press(page, '주문확인');
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page);
  await pressAgain(page, '주문확인');
  await page.waitForURL('**/MyShopOrderDetail/P*');
});
