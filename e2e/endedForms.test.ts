/*
 * Plays one course of events over a table of forms: a member fills a form in, her session ends as
 * she sends it, she signs in again and sends it once more. An entry of the table gives the steps
 * that fill the form, the buttons that send it, the texts that must outlast the sign-in and a part
 * of the saving URL. The loop below then checks that the server first refused and then accepted
 * the form, with bodies of equal length. A separate walk at the end covers an address whose window
 * has to be opened again before the second sending.
 */
import { deepStrictEqual as same, strictEqual as equal } from 'node:assert';

import type { Page, Request } from 'playwright-core';

import type { AddressRecord } from '../src/api/types';

import { endWhileSending, radio, type Form } from './endedForm';
import { attach, photo } from './photos';
import { atRest, becomes, choose, field, press, pressAgain, say, tap, text } from './steps';
import { walk, type Walk } from './walk';

/**
 * Takes the last match in the document, whereas radio takes the first, so a name that stands there
 * twice leads to the later control.
 */
const checkbox = (page: Page, name: string | RegExp) => tap(page, page.getByRole('checkbox', { name }).last());
/**
 * The forms that add a photo expect 📷1 again after the sign-in, a line that pageContent builds by
 * counting the buttons that remove a photo.
 */
const addPhoto = async (page: Page) => attach(page, await photo(page, 'a.jpg', { width: 400, height: 300 }));

/** The reason for cancelling an order, in one's own words. */
async function cancel(page: Page, label: string, reason: string) {
  await press(page, label);
  await choose(page, '취소 사유 선택', '기타');
  await field(page, '내용을 입력해주세요.(최대 200자)').fill(reason);
}

/**
 * The search lives in an iframe, so its entries are reached through a frame locator and not
 * through the page. The result is then looked for on the page itself, which shows that the choice
 * has left the frame.
 */
async function choosePostcode(page: Page) {
  const search = page.frameLocator('iframe').last();
  await tap(page, search.getByText('별빛로 12'));
  await tap(page, search.getByRole('listitem').first().getByRole('button'));
  await say(page, '별빛로 12');
}

/** Each with the beginning of the call that saves it. */
const forms: Record<string, Form & { saves: string }> = {
  'a new address': {
    at: '/AddressManagement',
    async write(page) {
      await press(page, '주소 추가');
      await press(page, '주소검색');
      await choosePostcode(page);
      await field(page, '상세주소를 입력해주세요 (선택)').fill('101동 1203호');
      await field(page, '주소명을 입력해주세요 (선택)').fill('할머니 댁');
      // Comes back in the expected texts with a ✓ in front, because pageContent marks controls
      // whose aria-checked or aria-pressed is true. Without the mark, the mere label would pass
      // for a ticked box.
      await checkbox(page, '대표주소로 지정');
    },
    send: ['등록'],
    written: ['별빛로 12', '101동 1203호', '할머니 댁', '✓대표주소로 지정'],
    saves: 'adres/save',
  },
  'a new child': {
    at: '/ChildrenManagement',
    async write(page) {
      await press(page, '자녀정보 추가');
      await checkbox(page, /필수/);
      await field(page, '이름 입력').fill('봄이');
      // A run in 2025 chooses 2022. The expected texts compute the year in the same way, so the
      // child's age stays in range whatever the year of the run.
      await choose(page, '연도', String(new Date().getFullYear() - 3));
      await choose(page, '월', '3');
      await choose(page, '일', '5');
      await radio(page, '여자');
      await addPhoto(page);
    },
    send: ['등록'],
    written: ['✓자녀 정보 수집 및 이용 (필수)', '봄이', String(new Date().getFullYear() - 3), '✓여자', '📷1'],
    saves: 'chldrn/save',
  },
  'a change of a child': {
    at: '/ChildrenManagement',
    async write(page) {
      await press(page, '김서아 수정');
      for (const terms of [/필수/, /사진 이용/]) await checkbox(page, terms);
      // Saves the consents while the session is still valid. A call made here comes before the
      // 401, and isSavedOnce counts only from there, so it does not disturb the result.
      await press(page, '수정');
      await pressAgain(page, '김서아 수정'); // the terms stand there as answered before
      await field(page, '이름 입력').fill('김가을');
      await radio(page, '남자');
    },
    send: ['수정'],
    written: ['✓자녀 정보 수집 및 이용 (필수)', '✓[홍보] 자녀 사진 이용 (선택)', '김가을', '✓남자'],
    saves: 'chldrn/modify',
  },
  'the registration of a class': {
    at: '/ClassRegister/8001',
    async write(page) {
      await press(page, '선택');
      await tap(page, page.getByRole('option').first());
      await radio(page, /김이준/);
      await press(page, '나중에 결제');
    },
    send: ['다음'],
    written: ['옐루챔프 첫걸음', '요일 10:00', '✓김이준', '35,000원'],
    saves: 'classinfo-save',
  },
  'a review of a class': {
    at: '/MyReviewClass',
    async write(page) {
      await tap(page, page.getByRole('tab', { name: /작성 가능한/ }));
      await tap(page, page.getByRole('button', { name: '수업 리뷰 작성' }).first());
      await press(page, '별점 4점');
      await checkbox(page, '칭찬을 잘해주세요');
      // Only the end of this text is among the expected ones; pageContent is searched for parts,
      // so the end is enough.
      await field(page, '내용을 입력해주세요.(최대 4000자)').fill(
        '선생님이 정말 다정하세요. 다음 학기에도 꼭 신청할게요!',
      );
      await addPhoto(page);
    },
    send: ['등록하기', '등록'],
    written: ['✓별점 4점', '✓칭찬을 잘해주세요', '다음 학기에도 꼭 신청할게요!', '📷1'],
    saves: 'my-class-review-save',
  },
  'a review of a product': {
    at: '/MyReviewProduct',
    async write(page) {
      await tap(page, page.getByRole('tab', { name: /작성 가능한/ }));
      await tap(page, page.getByRole('button', { name: '제품 리뷰 작성' }).first());
      await press(page, '별점 5점');
      await page.getByPlaceholder(/교구 리뷰를 남겨주시면/).fill('아이가 매일 쌓고 무너뜨리며 놀아요. 색도 참 예뻐요.');
      await addPhoto(page);
    },
    send: ['등록하기', '등록'],
    written: ['✓별점 5점', '색도 참 예뻐요.', '📷1'],
    saves: 'productReview-save',
  },
  'a question to a teacher': {
    at: '/TeacherQuestion/0',
    async write(page) {
      // The teacher is chosen in a list of its own, which 완료 closes; only then can the fields of
      // the question be filled in.
      await tap(page, text(page, /선생님 선택/));
      await radio(page, /하늘쌤\(윤하늘\)/);
      await press(page, '완료');
      await field(page, '입력하세요').fill('준비물 문의');
      await field(page, '내용을 입력해주세요.(최대 500자)').fill('내일 무엇을 가져가나요?');
      await addPhoto(page);
    },
    send: ['문의하기'],
    written: ['하늘쌤(윤하늘)', '준비물 문의', '내일 무엇을 가져가나요?', '📷1'],
    saves: 'qna-save',
  },
  'a question to the customer centre': {
    at: '/CustomerService/1',
    async write(page) {
      await choose(page, '문의 유형을 선택해주세요', '결제');
      await field(page, '제목을 입력해주세요').fill('영수증이 필요해요');
      await field(page, '내용을 입력해주세요').fill('두 장 모두 보내 주세요.');
    },
    send: ['문의하기'],
    written: ['결제', '영수증이 필요해요', '두 장 모두 보내 주세요.'],
    saves: 'qna-save',
  },
  'the reason for cancelling an order of products': {
    at: '/MyShopOrder',
    async write(page) {
      await press(page, /P00001/);
      await cancel(page, '주문취소', '색이 마음에 들지 않아요');
    },
    send: ['취소 요청'],
    written: ['기타', '색이 마음에 들지 않아요'],
    saves: 'myOrder-cancl',
  },
  'the reason for cancelling a class': {
    at: '/MyClassOrder',
    async write(page) {
      await press(page, /C00001/);
      await cancel(page, '결제취소', '이사 가요');
    },
    send: ['취소 요청'],
    written: ['기타', '이사 가요'],
    saves: 'myOrder-cancl',
  },
};

/** After the refusal that told of the end. */
async function isSavedOnce({ page, calls }: Walk, path: string) {
  // Keeps the statuses from the first 401 on, so [200, 401, 200] becomes [401, 200]. While there
  // is no 401, indexOf gives -1 and slice(-1) leaves just the last status, or nothing, which
  // cannot equal the expected pair.
  const outcomes = async () => {
    const all = (await calls(path)).map(({ status }) => status);
    return all.slice(all.indexOf(401));
  };
  await becomes(outcomes, [401, 200]);
  // The pair may be right for a moment and then grow. Looking again once the calls have come to
  // rest catches a form that is saved twice, as [401, 200, 200].
  same(await atRest(page, outcomes), [401, 200]);
}

for (const [name, form] of Object.entries(forms)) {
  walk(`the sign-in ends while a member sends ${name}, which is then saved once`, async (steps) => {
    const sent: Request[] = [];
    // Listens before the form is opened, so that neither the refused nor the accepted request is
    // missed.
    steps.page.on('request', (request) => request.url().includes(form.saves) && sent.push(request));
    const { sendForm } = await endWhileSending(steps, form);
    await sendForm();
    await isSavedOnce(steps, form.saves);
    // The last two requests are the refused one and its repetition, since isSavedOnce has already
    // waited for both. A photo lost during the sign-in would make the second body shorter.
    const [refused, saved] = await Promise.all(sent.slice(-2).map((request) => request.headerValue('content-length')));
    equal(saved, refused); // whole, with its photos
  });
}

walk(
  'an address to look around is kept though the sign-in ends while it is saved, and saved when it is chosen again',
  async (steps) => {
    const { page, calls } = steps;
    const { sendForm } = await endWhileSending(steps, {
      at: '/LocationList',
      async write() {
        await press(page, '나중에 하기');
        await press(page, /^주소 찾기/);
        await press(page, '주소검색');
        await choosePostcode(page);
        await field(page, '상세주소를 입력해주세요 (선택)').fill('101동 1203호');
      },
      send: ['확인'],
      written: ['별빛로 12'],
    });
    // The button now bears the chosen street, which shows that the choice outlived the sign-in.
    // Pressing it opens the window again, where sendForm finds its 확인.
    await press(page, /^주소 찾기 .*별빛로 12/);
    await sendForm();
    await isSavedOnce(steps, 'adres/save');
    // The last call is the accepted one. Its second address line is checked here because the texts
    // expected after the sign-in name only the street.
    const saved = (await calls('adres/save')).at(-1)!.members as AddressRecord;
    equal(saved.adres2, '101동 1203호');
  },
);
