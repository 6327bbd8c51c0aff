import type { Locator, Page } from 'playwright-core';

import { openOrder, openTransfer, searchCentres } from './fees';
import { chooseDay, chooseTeacher, homeClassPath, openHomeClass } from './homeClass';
import {
  button,
  dismiss,
  endPayment,
  field,
  fillOrder,
  open,
  pause,
  press,
  waitForText,
  signIn,
  tap,
  text,
} from './steps';
import { walk } from './walk';

type Choice = {
  at: string;
  /** Opens the choice from there and makes it. */
  choose: (page: Page) => Promise<unknown>;
  /** Sends the request that reports the expired session. Without it, a delayed request from the start does so. */
  send?: (page: Page) => Promise<unknown>;
  /** An element that has to be there again after the sign-in. */
  chosen: (page: Page) => Locator;
  /** The element appears only with the response that the expired session refused. */
  comesLater?: true;
};

const option = (page: Page, name: string | RegExp) => page.getByRole('option', { name });

async function chooseCoupon(page: Page) {
  await press(page, '주문하기 (3)');
  await press(page, /쿠폰적용/);
  await press(page, '쿠폰 선택');
  await tap(page, option(page, /교구 10% 할인/));
}

const delayedRequest = '/v1/on/mber/intrst-check';

const choices: Record<string, Choice> = {
  'the reason for reporting a post': {
    at: '/Community',
    async choose(page) {
      await tap(page, text(page, /거실 끝에서/));
      await waitForText(page, '축하드려요! 정말 기쁘셨겠어요.');
      await tap(page, page.getByRole('button', { name: '더보기' }).first());
      await tap(page, text(page, '신고하기'));
      await tap(page, option(page, '광고'));
    },
    send: (page) => press(page, '신고하기'),
    chosen: (page) => page.getByRole('option', { name: '광고', selected: true }),
  },
  'what is selected in the cart': {
    at: '/ShopCart',
    async choose(page) {
      await tap(page, page.getByRole('checkbox', { name: '촉감 놀이공 세트' }));
    },
    send: (page) => tap(page, page.getByRole('button', { name: '늘리기' }).first()),
    chosen: (page) => page.getByText('전체선택 (2/3)'),
  },
  'a coupon, in its sheet': {
    at: '/ShopCart',
    choose: chooseCoupon,
    chosen: (page) => page.getByRole('option', { name: /교구 10% 할인/, selected: true }),
  },
  'the coupons of an order': {
    at: '/ShopCart',
    async choose(page) {
      await chooseCoupon(page);
      await press(page, '적용');
    },
    chosen: (page) => page.getByRole('button', { name: '교구 10% 할인' }),
  },
  'what kinds of places a list shows': {
    at: '/LocationList',
    async choose(page) {
      await press(page, '나중에 하기');
      await press(page, '필터');
      await tap(page, page.getByRole('checkbox', { name: '놀이교실' }));
    },
    chosen: (page) => page.getByRole('checkbox', { name: '놀이교실', checked: true }),
  },
  'the days of classes': {
    at: '/MyClassInfo',
    async choose(page) {
      await press(page, '필터');
      await tap(page, page.getByRole('checkbox', { name: '수' }));
    },
    chosen: (page) => page.getByRole('checkbox', { name: '수', checked: true }),
  },
  'what a list was searched for': {
    at: '/LocationList',
    async choose(page) {
      await press(page, '나중에 하기');
      await press(page, '검색');
      await field(page, '장소, 선생님 입력').fill('콩콩쌤');
      await press(page, '검색');
    },
    chosen: (page) => page.getByRole('tab', { name: '선생님 1' }),
  },
  'the teacher of a home class': {
    at: homeClassPath,
    async choose(page) {
      await openHomeClass(page);
      await press(page, /^예약날짜/);
      await chooseDay(page, '오전 11:00');
    },
    send: (page) => press(page, '선택하기'),
    chosen: (page) => page.getByText('이하나선생님입니다.'),
    comesLater: true,
  },
  'the children of a home class, whose price comes next': {
    at: homeClassPath,
    async choose(page) {
      await openHomeClass(page);
      await press(page, /^예약날짜/);
      await chooseDay(page, '오전 11:00');
      await press(page, '선택하기');
      await chooseTeacher(page);
      await tap(page, page.getByRole('checkbox', { name: /김이준/ }));
    },
    send: (page) => press(page, '선택하기'),
    chosen: (page) => page.getByText('44,000원').last(),
    comesLater: true,
  },
  'the centre that a fee moves to': {
    at: '/MyClassInfo',
    async choose(page) {
      await openTransfer(page);
      await searchCentres(page);
      await text(page, '관악 문화센터').waitFor();
    },
    send: (page) => press(page, /^관악 문화센터 /),
    chosen: (page) => text(page, '요일 선택'),
    comesLater: true,
  },
  'the child that a souvenir is for': {
    at: '/MyYelu',
    async choose(page) {
      await tap(page, text(page, '4학기/8학기 기념품 신청'));
      await page.getByRole('radio', { name: /김하준/ }).waitFor();
    },
    send: (page) => tap(page, page.getByRole('radio', { name: /김하준/ })),
    chosen: (page) => page.getByRole('radio', { name: /옐루챔프 1단계/ }),
    comesLater: true,
  },
  'what to order': {
    at: '/ShopCart',
    choose: (page) => button(page, '주문하기 (3)').waitFor(),
    send: (page) => press(page, '주문하기 (3)'),
    chosen: (page) => page.getByRole('button', { name: /원 결제하기$/ }),
    comesLater: true,
  },
  'to pay a fee': {
    at: '/MyTeachingAisOrder',
    async choose(page) {
      await openOrder(page, 'T3001');
      await tap(page, page.getByRole('checkbox', { name: '주문 내용을 확인하였으며, 결제에 동의합니다.' }));
    },
    send: (page) => press(page, '35,000원 결제하기'),
    chosen: (page) => page.getByRole('checkbox', { name: /^주문 내용을 확인/, checked: true }),
  },
  'to see what has just been paid': {
    at: '/ShopCart',
    async choose(page) {
      await press(page, '주문하기 (3)');
      await fillOrder(page);
      await press(page, /원 결제하기$/);
      await endPayment(page, '결제 승인');
    },
    send: (page) => press(page, '주문확인'),
    chosen: (page) => page.getByText('제품준비중').first(),
    comesLater: true,
  },
  'the heart of a product': {
    at: '/ShopProductDetail/1001',
    choose: (page) => button(page, '찜').waitFor(),
    send: (page) => press(page, '찜'),
    chosen: (page) => button(page, '구매하기'),
  },
  'the heart of a place': {
    at: '/LocationDetail/102',
    choose: (page) => button(page, '찜').waitFor(),
    send: (page) => press(page, '찜'),
    chosen: (page) => button(page, '수업 찾기'),
  },
  'what to be told': {
    at: '/SettingApp',
    choose: (page) => page.getByRole('switch').first().waitFor(),
    send: (page) => tap(page, page.getByRole('switch').last()),
    chosen: (page) => page.getByRole('switch').first(),
  },
};

for (const [name, { at, choose, send, chosen, comesLater }] of Object.entries(choices))
  walk(
    `the sign-in ends while a member chooses ${name}, and she signs in again`,
    async ({ page, address, control, networkIdle }) => {
      if (!send) await control('next', { path: delayedRequest, held: true, status: 401, code: 401 });
      await open(page, address, { member: 'parent', at });
      await choose(page);
      if (!comesLater) await chosen(page).waitFor();
      if (send) await networkIdle();

      await control('expire', { mberId: '1001', what: 'session' });
      await pause(page);
      await (send ? send(page) : control('release'));
      await dismiss(page, '로그인을 해주세요.');
      await signIn(page);
      await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
      await chosen(page).waitFor();
    },
  );
