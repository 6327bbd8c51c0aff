import { deepStrictEqual as same, strictEqual as equal } from 'node:assert';

import type { Locator, Page } from 'playwright-core';

import { attach, photo } from './photos';
import {
  atRest,
  becomes,
  button,
  dismiss,
  field,
  isAt,
  open,
  path,
  phone,
  press,
  pressAgain,
  pressTwice,
  say,
  tap,
} from './steps';
import { walk } from './walk';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const star = (page: Page, count: number) => button(page, `별점 ${count}점`);

async function removeFirst(page: Page) {
  await tap(page, page.getByRole('button', { name: '삭제' }).first());
  await say(page, '작성하신 리뷰를 삭제하시겠습니까?');
  await press(page, '삭제');
}

walk('a class review is written, changed and deleted', async ({ page, address, control, calls }) => {
  await open(page, address, { member: 'parent', at: '/MyReviewClass' });
  await tab(page, '내 리뷰 3').waitFor();
  await tap(page, tab(page, '작성 가능한 리뷰 19'));
  await tap(page, page.getByRole('button', { name: '수업 리뷰 작성' }).first());

  await press(page, '등록하기');
  await say(page, '별점을 선택해주세요.');
  // The stars come into view, up to the header.
  const top = async () => Math.round((await page.getByText('수업은 어떠셨나요?').last().boundingBox())!.y);
  await becomes(async () => (await top()) < 100, true);
  await atRest(page, top);
  // A finger that goes from the first star beyond the last, over the gaps between them.
  const [first, last] = [(await star(page, 1).boundingBox())!, (await star(page, 5).boundingBox())!];
  await page.mouse.move(first.x + 5, first.y + 20);
  await page.mouse.down();
  await page.mouse.move(first.x + 60, first.y + 20);
  await page.mouse.move(last.x + last.width + 20, first.y + 20, { steps: 5 });
  await page.mouse.up();
  await page.getByText('별점을 선택해주세요.').waitFor({ state: 'detached' });
  for (const tag of ['칭찬을 잘해주세요', '아이들 마음을 잘 헤아려주세요']) {
    await tap(page, page.getByRole('checkbox', { name: tag }));
  }
  const text = '선생님이 정말 다정하세요 😀\n다음 학기에도 <꼭> 신청할게요!';
  await field(page, '내용을 입력해주세요.(최대 4000자)').fill(text);
  const small = { width: 800, height: 600 };
  await attach(page, await photo(page, 'a.jpg', small), await photo(page, 'b.jpg', small));

  // The first try fails: everything stays.
  await control('next', { path: '/v1/mypage/my-class-review-save', status: 500 });
  await pressAgain(page, '등록하기');
  await press(page, '등록');
  await dismiss(page, '리뷰 등록에 실패하였습니다.');
  await pressAgain(page, '등록하기');
  await pressTwice(page, '등록');
  await tab(page, '내 리뷰 4').waitFor();
  await tab(page, '작성 가능한 리뷰 18').waitFor();
  equal((await calls('my-class-review-save')).filter(({ status }) => status === 200).length, 1);

  await tap(page, tab(page, /내 리뷰/));
  await say(page, '선생님이 정말 다정하세요');
  await page.getByRole('img', { name: '별점 5점' }).first().waitFor();
  await page.getByText('+1', { exact: true }).first().waitFor();
  await tap(page, page.getByRole('button', { name: '수정' }).first());
  await page.getByRole('heading', { name: '리뷰 수정' }).waitFor();
  equal(await field(page, '내용을 입력해주세요.(최대 4000자)').inputValue(), text);
  await tap(page, star(page, 3));
  await tap(page, page.getByRole('button', { name: '사진 삭제' }).first());
  await press(page, '수정하기');
  await press(page, '수정');
  await page.getByRole('img', { name: '별점 3점' }).first().waitFor();

  await removeFirst(page);
  await dismiss(page, '삭제되었습니다.');
  await tab(page, '내 리뷰 3').waitFor();
  equal(await page.getByText('선생님이 정말 다정하세요').count(), 0);
});

walk('a product review is written, changed and deleted', async ({ page, address, control, lose }) => {
  await open(page, address, { member: 'parent', at: '/MyReviewProduct' });
  await tab(page, '내 리뷰 4').waitFor();
  await tap(page, tab(page, /작성 가능한/));
  await tap(page, page.getByRole('button', { name: '제품 리뷰 작성' }).first());
  await tap(page, star(page, 4));
  const box = page.getByPlaceholder(/교구 리뷰를 남겨주시면/).last();
  await box.fill('짧은 글');
  await page.setViewportSize({ width: 320, height: 568 });
  await press(page, '등록하기');
  const refusal = page.getByText('내용은 20글자 이상 입력해주세요.');
  const top = async (target: Locator) => (await target.boundingBox())?.y ?? Infinity;
  await becomes(async () => (await top(refusal)) < (await top(button(page, '등록하기'))), true);
  await page.setViewportSize(phone.viewport);
  await box.fill('아이가 매일 쌓고 무너뜨리며 놀아요. 색도 참 예뻐요.');
  await attach(page, await photo(page, 'a.jpg', { width: 600, height: 800 }));
  await pressAgain(page, '등록하기');
  await press(page, '등록');
  // Back in the list, on the tab of what was written.
  await tab(page, '내 리뷰 5').waitFor();
  equal(await tab(page, /내 리뷰/).getAttribute('aria-selected'), 'true');
  await say(page, '아이가 매일 쌓고');
  const left = async () => (await page.getByText('아이가 매일 쌓고').last().boundingBox())?.x ?? Infinity;
  await becomes(async () => (await left()) < phone.viewport.width, true);

  await tap(page, page.getByRole('button', { name: '수정' }).first());
  await tap(page, star(page, 2));
  await lose('/v1/shop/productReview-upd');
  await press(page, '수정하기');
  await press(page, '수정');
  await dismiss(page, '네트워크 연결이 원활하지 않습니다.');
  await pressAgain(page, '수정하기');
  await press(page, '수정');
  await page.getByRole('img', { name: '별점 2점' }).first().waitFor();

  await control('next', { path: '/v1/shop/productReview-del', body: false });
  await removeFirst(page);
  await dismiss(page, '리뷰 삭제에 실패하였습니다.');
  await removeFirst(page);
  await dismiss(page, '삭제되었습니다.');
  await tab(page, '내 리뷰 4').waitFor();
});

walk('a review written from the page of a product stands there at once', async ({ page, address }) => {
  await open(page, address, { member: 'parent', at: '/ShopProductDetail/1002' });
  await tap(page, tab(page, '리뷰 0'));
  await press(page, '리뷰작성');
  await tap(page, star(page, 5));
  await page.getByPlaceholder(/교구 리뷰를 남겨주시면/).fill('블록이 단단하고 모서리가 둥글어서 마음이 놓여요.');
  await press(page, '등록하기');
  await press(page, '등록');
  await tab(page, '리뷰 1').waitFor();
  await say(page, '블록이 단단하고');
});

walk('photos of a phone stand upright and are sent small', async ({ page, address }) => {
  await open(page, address, { member: 'parent', at: '/MyReviewProduct' });
  await tap(page, page.getByRole('button', { name: '수정' }).first());
  await button(page, /^사진 추가/).waitFor();
  const camera = await photo(page, 'camera.jpg', { turned: true });
  await attach(page, camera);
  const added = page.locator('img[src^="blob:"]');
  await added.waitFor();
  const shown = await added.evaluate(async (picture: HTMLImageElement) => {
    const sent = await (await fetch(picture.src)).blob();
    return { size: [picture.naturalWidth, picture.naturalHeight], light: sent.size < 1_500_000 };
  });
  same(shown, { size: [1536, 2048], light: true });
});

walk('a thumb that scrolls over the stars leaves the score alone', async ({ page, address, context }) => {
  await open(page, address, { member: 'parent', at: '/MyReviewProduct' });
  await tap(page, tab(page, /작성 가능한/));
  await tap(page, page.getByRole('button', { name: '제품 리뷰 작성' }).first());
  const chosen = () => page.locator('[aria-label^="별점"][aria-pressed="true"]').count();
  const place = async () => (await star(page, 1).boundingBox())!;
  await becomes(async () => Math.round((await place()).x) < phone.viewport.width / 2, true);
  const finger = await context.newCDPSession(page);
  /** A thumb's way is a bow. */
  const swipe = async (x: number, y: number) => {
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: { x: number; y: number }) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: at ? [at] : [] });
    await touch('touchStart', { x, y });
    for (let i = 1; i <= 12; i += 1) await touch('touchMove', { x: x + i * 1.5, y: y - i * 12 });
    await touch('touchEnd');
  };
  const before = await place();
  await swipe(before.x + 10, before.y + 20);
  const after = await atRest(page, place);
  equal(after.y < before.y - 50, true);
  equal(await chosen(), 0);
  await tap(page, star(page, 4));
  equal(await chosen(), 1);
  await swipe(after.x + 10, after.y + 20);
  await atRest(page, place);
  equal(await star(page, 4).getAttribute('aria-pressed'), 'true');
});

walk('a review that is being saved is not left by the back key', async ({ page, address, control }) => {
  await open(page, address, { member: 'parent', at: '/MyReviewProduct' });
  await tap(page, tab(page, /작성 가능한/));
  await tap(page, page.getByRole('button', { name: '제품 리뷰 작성' }).first());
  await tap(page, star(page, 4));
  const box = page.getByPlaceholder(/교구 리뷰를 남겨주시면/).last();
  const text = '아이가 매일 쌓고 무너뜨리며 놀아요. 색도 참 예뻐요.';
  await box.fill(text);
  await control('next', { path: '/v1/shop/productReview-save', status: 500, held: true });
  await press(page, '등록하기');
  await press(page, '등록');
  await page.getByRole('progressbar').waitFor();
  const form = path(page);
  for (let i = 0; i < 2; i += 1) {
    await page.evaluate(() => history.back());
    await page.waitForTimeout(300);
  }
  await control('release');
  await dismiss(page, '리뷰 등록에 실패하였습니다.');
  await isAt(page, form);
  equal(await box.inputValue(), text);
  await page.evaluate(() => history.back()); // free again
  await box.waitFor({ state: 'detached' });
});
