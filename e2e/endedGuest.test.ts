/*
 * Checks what a browser still shows and stores once a member's session has expired, whether she
 * goes on as a guest, signs in again or makes way for another member. Most walks open a screen
 * with one request held back, and later let its refusal through, which brings up the question to
 * sign in. The walks over the table of screens decline that question, go back and search the page,
 * its fields, the storage and the history state for her personal data. The later walks follow
 * single cases, such as a sign-in that fails halfway, a save that is answered late and a payment
 * under way.
 */
import { doesNotMatch, strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import { chooseDay, homeClassPath, openHomeClass } from './homeClass';
import {
  becomes,
  button,
  cardPayment,
  dismiss,
  endPayment,
  waitForFrames,
  field,
  fillOrder,
  isAt,
  open,
  press,
  waitForText,
  signIn,
  tap,
  text,
} from './steps';
import { walk, type Walk } from './walk';

/** The id, names, phone, addresses and children of parent@yelu.test. */
const personalData = /parent|옐루맘|김옐루|0?10-?1111-?0001|방학로|신림로 10\b|첨단로|우리집|김서아|김하준|김이준/;

/** Everything that the page or the browser still holds, covered screens included. */
const heldContent = (page: Page) =>
  page.evaluate(() =>
    [
      document.body.textContent,
      ...[...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value),
      JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state]),
    ].join('\n'),
  );

const signInQuestion = (page: Page) => page.getByRole('dialog', { name: '로그인 필요' });
const delayedRequest = '/v1/on/mber/intrst-check';
const openAsMember = async ({ page, address, control }: Walk, at: string) => {
  // Has to be arranged before the page opens, because the application sends this request at its
  // start. The answer then waits for a release, so the walk itself decides when the 401 arrives.
  await control('next', { path: delayedRequest, held: true, status: 401, code: 401 });
  await open(page, address, { member: 'parent', at });
};
/** Lets the session expire without a press: a delayed request from the start is refused. */
async function expireSession({ page, control }: Walk) {
  // The session ends on the server before the held answer is let go. In the other order, requests
  // that follow the refusal could still succeed with the old session.
  await control('expire', { mberId: '1001', what: 'session' });
  await control('release');
  await signInQuestion(page).waitFor();
}
/** Hides the application and shows it again. It then reloads its data, which may be refused to a guest. */
const hideAndShowAgain = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      // An own property on the document hides the browser's getter. It must be configurable, or
      // the second round, which sets 'visible', would throw when it defines the property again.
      // The event has to be sent by hand, since nothing really changed.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
const questionBeforeLeaving = '로그인하지 않으면 작성 중인 내용이 사라집니다.';

/**
 * A screen is opened at one path and, where that is not enough, by further steps. The text it sees
 * proves that the member's data has arrived; asks marks screens that want a confirmation before
 * they are left; to is the path where the guest ends up, which can differ from the first, as
 * /ShopCart leads to /Home.
 */
type Screen = {
  at: string;
  openScreen?: (page: Page) => Promise<unknown>;
  sees: string | RegExp;
  asks?: true;
  to: string;
};
const screens: Record<string, Screen> = {
  'the cart': { at: '/ShopCart', sees: '전체선택 (3/3)', to: '/Home' },
  'an order sheet': {
    at: '/ShopCart',
    openScreen: (page) => press(page, '주문하기 (3)'),
    sees: /원 결제하기$/,
    to: '/Home',
  },
  'who recommended her': {
    at: '/MyYelu',
    openScreen: (page) => tap(page, text(page, '추천 코드 등록')),
    sees: '* 추천 코드는 10개까지만 등록됩니다.',
    to: '/Home',
  },
  'the address finder': {
    at: '/LocationList',
    async openScreen(page) {
      await press(page, '나중에 하기');
      await press(page, /^주소 찾기/);
    },
    sees: /우리집/,
    to: '/LocationList',
  },
  'the sheet of a booking': {
    at: '/LocationDetail/102',
    async openScreen(page) {
      await press(page, '수업 찾기');
      await press(page, /아기체육 월요반/);
      await press(page, '예약하기');
      await press(page, '자녀 선택');
      // With a child chosen the sheet holds unsaved input, so leaving the sign-in brings up a
      // question first, hence asks.
      await tap(page, page.getByRole('menuitem', { name: /김서아/ }));
    },
    sees: '김서아',
    asks: true,
    to: '/LocationDetail/102',
  },
  'a home class': {
    at: homeClassPath,
    async openScreen(page) {
      await openHomeClass(page);
      await press(page, /^예약날짜/);
      // The chosen time counts as work in progress here too, so this screen also asks before it is
      // left.
      await chooseDay(page, '오전 11:00');
    },
    sees: '수업날짜를 선택해주세요',
    asks: true,
    to: homeClassPath,
  },
};

for (const [name, { at, openScreen, sees, asks, to }] of Object.entries(screens))
  walk(`whoever goes on without a sign-in finds nothing of the member's: ${name}`, async (steps) => {
    const { page } = steps;
    await openAsMember(steps, at);
    await openScreen?.(page);
    // Waits until the member's screen is really filled. Without this, the search for her data
    // could succeed merely because nothing had loaded yet.
    await page.getByText(sees).last().waitFor();
    await expireSession(steps);
    await dismiss(page, '로그인을 해주세요.');
    await field(page, '아이디(이메일)').waitFor();
    // Going back from the sign-in form is how she declines it and goes on as a guest.
    await page.goBack();
    if (asks) {
      await waitForText(page, questionBeforeLeaving);
      await press(page, '나가기');
    }
    await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
    await hideAndShowAgain(page);
    // That something does not appear cannot be waited for, so the reload after the return gets a
    // second in which a refused request could raise the question again.
    await page.waitForTimeout(1000);
    equal(await signInQuestion(page).count(), 0);
    await isAt(page, to);
    equal(await button(page, '확인').count(), 0); // the address finder, which knew her home, is closed
    doesNotMatch(await heldContent(page), personalData);
    // The first search covers what the running application still holds. The reload starts it anew
    // from storage, so anything left behind there would come to light now.
    await page.reload();
    await page.waitForTimeout(1500);
    doesNotMatch(await heldContent(page), personalData);
  });

walk(
  'a guest finds only the search words of a member who closed the application when asked to sign in',
  async (steps) => {
    const { page } = steps;
    await openAsMember(steps, '/Shop');
    await press(page, '검색');
    await field(page, '검색어를 입력하세요.').fill('공룡 퍼즐');
    await page.keyboard.press('Enter');
    await waitForText(page, '에 대한 검색 결과가 없습니다.');
    await expireSession(steps);
    // Stands for closing the application: the question is neither answered nor dismissed. The
    // search word must come back from storage, while her personal data must not.
    await page.reload();
    await press(page, '검색');
    await button(page, '공룡 퍼즐').waitFor();
    await page.waitForTimeout(1500);
    doesNotMatch(await heldContent(page), personalData);
  },
);

walk('a sign-in that fails halfway keeps the previous one', async (steps) => {
  const { page, address, control } = steps;
  const prductDetailTxt = '<a href="https://example.invalid/navigation/Login">다른 계정</a>';
  // Puts a link to the sign-in into a product's description, which gives a member who is already
  // signed in a way to reach the form.
  await control('patch', { table: 'products', key: '1001', values: { prductDetailTxt } });
  await open(page, address, { member: 'parent' });
  await button(page, '결제 바로가기').waitFor();
  const record = await page.evaluate(() => localStorage.getItem('auth'));
  await press(page, '옐루몰');
  await tap(page, text(page, '촉감 놀이공 세트'));
  await tap(page, page.frameLocator('iframe').first().getByText('다른 계정'));
  // Arranged only after the pages have loaded, so the failure meets the second member's sign-in:
  // her password is accepted, but the request for her details is not.
  await control('next', { path: '/v1/on/mber/info', status: 503 });
  await signIn(page, undefined, 'two@yelu.test');
  await waitForText(page, '잘못된 요청 입니다.');
  await press(page, '확인');
  // Compares to a boolean, so a failure reports true or false and does not print the stored
  // record.
  equal((await page.evaluate(() => localStorage.getItem('auth'))) === record, true);
  // Three steps back close the sign-in, the product and the shop, which were opened one upon the
  // other, until the tabs can be reached.
  await press(page, '뒤로');
  await press(page, '뒤로');
  await press(page, '뒤로');
  await tap(page, page.getByRole('tab', { name: 'MY옐루' }));
  await waitForText(page, '옐루맘');
});

walk('a heart that is still being saved does not appear for the next member', async (steps) => {
  const { page, control } = steps;
  await openAsMember(steps, '/ShopProductDetail/1002');
  // Twelve seconds are meant to outlast the change of members, so the answer to the first member's
  // heart is still pending when the second one looks.
  await control('next', { path: '/v1/certify/pick-save', delayMs: 12_000, body: {} });
  const isPicked = () => button(page, '찜').getAttribute('aria-pressed');
  await button(page, '찜').waitFor();
  const before = await isPicked();
  await press(page, '찜');
  // The heart turns at once, before the server has answered. Its first state is read from the
  // page, so the walk works for either: 'true' must become 'false', and the reverse.
  await becomes(isPicked, before === 'true' ? 'false' : 'true');
  await control('expire', { mberId: '1001', what: 'session' });
  await expireSession(steps);
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page, undefined, 'two@yelu.test');
  await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
  await button(page, '찜').waitFor();
  await page.waitForTimeout(700);
  equal(await isPicked(), 'false');
});

walk('the same member finds the map around the address that she had chosen', async (steps) => {
  const { page } = steps;
  await steps.context.grantPermissions(['geolocation']);
  await openAsMember(steps, '/');
  await tap(page, page.getByRole('tab', { name: '옐루찾기' }));
  await press(page, /^주소 찾기 관악구/);
  await tap(page, page.getByRole('radio', { name: /제주 별장/ }));
  await press(page, '확인');
  // The new address must be in place before the session ends; otherwise the last step would have
  // nothing to compare with.
  await button(page, /^주소 찾기 제주시/).waitFor();
  await expireSession(steps);
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page);
  await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
  // Looks only after some more frames, so that a late return to the address of the start would be
  // noticed.
  await waitForFrames(page, 700);
  await button(page, /^주소 찾기 제주시/).waitFor();
});

walk('what a guest has chosen stays when she signs in, also after somebody else', async (steps) => {
  const { page } = steps;
  await openAsMember(steps, '/ShopProductDetail/1001');
  await button(page, '찜').waitFor();
  await expireSession(steps);
  await dismiss(page, '로그인을 해주세요.');
  // Leaves the sign-in form, so all that follows is chosen as a guest.
  await press(page, '뒤로');
  await press(page, '구매하기');
  await press(page, '옵션을 선택하세요.');
  await tap(page, page.getByRole('option', { name: '선물포장' }));
  await press(page, '늘리기');
  // This total, reached with the option and the raised quantity, is the sign by which the last
  // step recognises that the choice was kept.
  await waitForText(page, '22,000원');
  await press(page, '장바구니');
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page, undefined, 'two@yelu.test');
  await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
  await page.getByText('22,000원').last().waitFor();
});

walk('back while the question is open leads to the sign-in, also when nothing else is left to close', async (steps) => {
  const { page } = steps;
  await openAsMember(steps, '/ShopCart');
  await button(page, '주문하기 (3)').waitFor();
  // Leaves the cart for the home screen, so that no further screen lies open when the question
  // comes.
  await page.goBack();
  await page.waitForURL('**/Home');
  await expireSession(steps);
  await page.goBack();
  await field(page, '아이디(이메일)').waitFor();
  await isAt(page, '/Login');
});

walk('nobody is asked to sign in during a payment', async (steps) => {
  const { page } = steps;
  await openAsMember(steps, '/ShopCart');
  await press(page, '주문하기 (3)');
  await fillOrder(page);
  await press(page, /원 결제하기$/);
  await cardPayment(page).getByRole('button', { name: '결제 승인' }).waitFor();
  await steps.control('expire', { mberId: '1001', what: 'session' });
  // The answer is released here and not through expireSession, which would wait for the very
  // question that must not appear during a payment.
  await steps.control('release');
  await page.waitForTimeout(500);
  equal(await signInQuestion(page).count(), 0);
  await endPayment(page, '결제 승인');
  await press(page, '주문확인');
  // The question that was held back comes once the payment is over. After the sign-in the order
  // must still be reported as completed.
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page);
  await waitForText(page, '정상적으로 완료되었습니다.');
});
