import { doesNotMatch } from 'node:assert';

import { expireWhileSending, radio, pageContent, type Form } from './endedForm';
import { chooseInNextBox, openOrder, openTransfer, searchCentres } from './fees';
import { becomes, choose, field, press, waitForText, tap, text } from './steps';
import { walk } from './walk';

const forms: Record<string, Form> = {
  'a comment': {
    at: '/Community',
    async write(page) {
      await tap(page, text(page, /거실 끝에서/));
      await field(page, '댓글을 입력하세요').fill('저도 축하드려요');
    },
    send: ['등록'],
    expected: ['저도 축하드려요'],
  },
  'a post': {
    at: '/Community',
    async write(page) {
      await waitForText(page, '거실 끝에서 끝까지');
      await press(page, '글쓰기');
      await choose(page, '카테고리 선택', '자유수다');
      await field(page, '제목 입력').fill('첫 걸음마');
      await field(page, '내용 입력').fill('드디어 걸었어요!');
    },
    send: ['완료'],
    expected: ['첫 걸음마', '드디어 걸었어요!'],
  },
  'the reason for cancelling a fee': {
    at: '/MyTeachingAisOrder',
    async write(page) {
      await openOrder(page, 'T3005');
      await radio(page, '직접 입력');
      await field(page, '취소 사유를 입력해주세요.').fill('이사 가요');
    },
    send: ['접수 신청'],
    expected: ['✓직접 입력', '이사 가요'],
  },
  'the choice of a souvenir': {
    at: '/MyYelu',
    async write(page) {
      await tap(page, text(page, '4학기/8학기 기념품 신청'));
      await tap(page, page.getByRole('checkbox', { name: '내용을 확인했습니다.' }));
      await radio(page, '8학기: 옐루옐루 메달');
      await radio(page, /김하준/);
      await radio(page, /옐루챔프 1단계/);
    },
    send: ['수료증 신청', '확인'],
    expected: ['✓8학기: 옐루옐루 메달', '✓김하준', '✓옐루챔프 1단계'],
  },
  'where a fee moves': {
    at: '/MyClassInfo',
    async write(page) {
      await openTransfer(page);
      await searchCentres(page);
      await press(page, /^관악 문화센터 /);
      for (const option of ['수요일', '10:00', '하늘쌤']) await chooseInNextBox(page, option);
    },
    send: ['접수 신청', '확인'],
    expected: ['관악 문화센터', '수요일', '10:00', '하늘쌤'],
  },
  'a note to a class, in its sheet': {
    at: '/LocationDetail/102',
    async write(page) {
      await press(page, '수업 찾기');
      await press(page, /아기체육 월요반/);
      await press(page, '예약하기');
      await press(page, '자녀 선택');
      await tap(page, page.getByRole('menuitem', { name: /김서아/ }));
      await field(page, '자녀 특이사항이 있다면 입력해주세요(선택)').fill('낯가림이 있어요');
    },
    send: ['장바구니'],
    expected: ['김서아', '낯가림이 있어요'],
  },
  'the options of a product, in their sheet': {
    at: '/ShopProductDetail/1001',
    async write(page) {
      await press(page, '구매하기');
      await press(page, '옵션을 선택하세요.');
      await tap(page, page.getByRole('option', { name: '선물포장' }));
      await press(page, '늘리기');
    },
    send: ['장바구니'],
    expected: ['22,000원'],
  },
  'a vote': {
    at: '/Event',
    async write(page) {
      await press(page, /우리 아이 최애 교구 투표/);
      await tap(page, page.frameLocator('iframe').last().getByText('투표하러 가기'));
      await radio(page, /^9번/);
    },
    send: ['투표하기'],
    expected: ['✓9번'],
  },
  'a nickname': {
    at: '/UserInfoManagement',
    async write(page) {
      await press(page, '닉네임 변경');
      await field(page, '닉네임 입력').fill('새별이네');
    },
    send: ['중복 확인'],
    expected: ['새별이네', '최대 20자까지 허용'],
  },
  'a birth date': {
    at: '/UserInfoManagement',
    async write(page) {
      await press(page, '생년월일 변경');
      await field(page, 'YYYYMMDD').fill('19910203');
    },
    send: ['확인'],
    expected: ['19910203'],
  },
};

/** The name, phone and streets of parent@yelu.test. Her nickname may stay: it is public, beside her posts. */
const personalData = /김옐루|0?10-?1111-?0001|방학로|신림로 10\b|첨단로/;

for (const [name, form] of Object.entries(forms)) {
  walk(`the sign-in ends while a member sends ${name}; nobody else finds it`, async (steps) => {
    const { foundTexts, expireSession, signInAs } = await expireWhileSending(steps, form);
    await expireSession();
    await signInAs('two@yelu.test');
    await becomes(foundTexts, []);
    doesNotMatch(await pageContent(steps.page), personalData);
  });
}
