import type { Locator, Page } from 'playwright-core';

import { dismiss, field, open, pause, press, say, signIn, tap, text } from './steps';
import { walk } from './walk';

type Choice = {
  at: string;
  /** From there to what is chosen. */
  choose: (page: Page) => Promise<unknown>;
  /** Makes a call that meets the end of the sign-in. Without it that is one of the start's, which comes back late. */
  send?: (page: Page) => Promise<unknown>;
  /** What has to stand there again after the sign-in. */
  chosen: (page: Page) => Locator;
};

const option = (page: Page, name: string | RegExp) => page.getByRole('option', { name });

async function chooseCoupon(page: Page) {
  await press(page, '주문하기 (3)');
  await press(page, /쿠폰적용/);
  await press(page, '쿠폰 선택');
  await tap(page, option(page, /교구 10% 할인/));
}

const late = '/v1/on/mber/intrst-check';

const choices: Record<string, Choice> = {
  'the reason for reporting a post': {
    at: '/Community',
    async choose(page) {
      await tap(page, text(page, /거실 끝에서/));
      await say(page, '축하드려요! 정말 기쁘셨겠어요.');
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
};

for (const [name, { at, choose, send, chosen }] of Object.entries(choices)) {
  for (const [next, who] of [
    ['parent', 'she'],
    ['two', 'another member'],
  ]) {
    walk(`the sign-in ends while a member chooses ${name}, and ${who} signs in`, async ({ page, address, control }) => {
      if (!send) await control('next', { path: late, held: true, status: 401, code: 401 });
      await open(page, address, { member: 'parent', at });
      await choose(page);
      await chosen(page).waitFor();

      await control('expire', { mberId: '1001', what: 'session' });
      await pause(page);
      await (send ? send(page) : control('release'));
      await dismiss(page, '로그인을 해주세요.');
      await signIn(page, undefined, `${next}@yelu.test`);
      await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
      await chosen(page).waitFor({ state: next === 'parent' ? 'visible' : 'detached' });
    });
  }
}
