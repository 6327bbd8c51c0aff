import { strictEqual as equal } from 'node:assert';
import { mkdtemp, rm, truncate, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { attach, photo } from './photos';
import {
  becomes,
  button,
  choose,
  dismiss,
  field,
  open,
  pause,
  press,
  pressAgain,
  pressTwice,
  say,
  tap,
  text,
} from './steps';
import { walk } from './walk';

const small = { width: 400, height: 300 };

walk('a question with photos, and the answer to an earlier one', async ({ page, address, control, calls }) => {
  await open(page, address, { member: 'parent', at: '/CustomerService/1' });
  await choose(page, '문의 유형을 선택해주세요', '결제');
  await field(page, '제목을 입력해주세요').fill('영');
  await press(page, '문의하기');
  await say(page, '제목을 2글자 이상 입력해주세요.');
  await becomes(() => field(page, '제목을 입력해주세요').evaluate((input) => input === document.activeElement), true);
  await field(page, '제목을 입력해주세요').fill('영수증이 필요해요');
  await field(page, '내용을 입력해주세요').fill('두 장 모두 보내 주세요.');
  await attach(page, await photo(page, 'a.jpg', small), await photo(page, 'b.jpg', small));
  await tap(page, page.getByRole('tab', { name: 'FAQ' }));
  await tap(page, page.getByRole('tab', { name: '1:1 문의' }));
  // A look at earlier questions closes the customer centre.
  await tap(page, text(page, '나의 문의내역'));
  await tap(page, text(page, '1:1문의하기'));
  equal(await field(page, '제목을 입력해주세요').inputValue(), '영수증이 필요해요');
  equal(await page.getByRole('button', { name: '사진 삭제' }).count(), 2);

  await control('next', { path: '/v1/help/qna-save', status: 500 });
  await pressAgain(page, '문의하기');
  await dismiss(page, '서비스를 처리할 수 없습니다. 관리자에게 문의해주세요.');
  await pause(page);
  await pressTwice(page, '문의하기');
  await say(page, '1:1 문의가 완료되었습니다');
  equal((await calls('qna-save')).filter(({ status }) => status === 200).length, 1);

  await press(page, '나의 문의내역');
  await tap(page, text(page, '[결제] 영수증이 필요해요'));
  await page.getByRole('button', { name: '사진 2' }).waitFor();
  await tap(page, text(page, /받은 상품의 색이 달라요/));
  await say(page, '문의해 주셔서 감사합니다.');
  await tap(page, text(page, '1:1문의하기'));
  equal(await field(page, '제목을 입력해주세요').inputValue(), ''); // it has been sent
});

walk('a teacher is asked', async ({ page, address }) => {
  await open(page, address, { member: 'parent', at: '/TeacherQuestion/0' });
  await field(page, '입력하세요').fill('준비물 문의');
  await press(page, '문의하기');
  await say(page, '선생님을 선택해주세요.');
  await tap(page, text(page, /선생님 선택/));
  equal(await button(page, '완료').isDisabled(), true);
  await tap(page, page.getByRole('radio', { name: /하늘쌤\(윤하늘\)/ }).first());
  await press(page, '완료');
  await page.getByText('선생님을 선택해주세요.').waitFor({ state: 'detached' });
  await field(page, '내용을 입력해주세요.(최대 500자)').fill('내일 무엇을 가져가나요?');
  await pressAgain(page, '문의하기');
  await say(page, '1:1 문의가 완료되었습니다');
  await tap(page, page.getByRole('tab', { name: '나의 문의내역' }));
  await tap(page, text(page, '준비물 문의'));
  await say(page, '내일 무엇을 가져가나요?');
  await tap(page, page.getByRole('tab', { name: '문의하기' }));
  equal(await field(page, '입력하세요').inputValue(), '');
});

walk('a partnership is proposed with files', async ({ page, address, calls }) => {
  await open(page, address, { at: '/Introduction' });
  await tap(page, text(page, '사업제휴 및 문의하러 가기'));
  await press(page, '등록');
  await say(page, '담당자 연략처를 입력해주세요.');
  const title = page.getByRole('textbox', { name: '제목', exact: true });
  equal(await title.evaluate((input) => input === document.activeElement), true);
  for (const label of ['제목', '회사, 단체명', '담당자명', '담당자 연락처', '담당자 이메일', '내용']) {
    await page.getByRole('textbox', { name: label, exact: true }).fill('01012345678');
  }
  const folder = await mkdtemp(path.join(tmpdir(), 'files-'));
  const file = async (name: string, size = 100) => {
    const place = path.join(folder, name);
    await writeFile(place, '');
    await truncate(place, size);
    return place;
  };
  const add = async (...files: string[]) => {
    const chooser = page.waitForEvent('filechooser');
    await pressAgain(page, '첨부파일');
    await (await chooser).setFiles(files);
  };
  const proposal = await file('제안서.pdf');
  await add(proposal, await file('notes.txt'));
  await page
    .getByText(/zip만 첨부 가능합니다/)
    .nth(1)
    .waitFor();
  await add(await file('사진.pdf', 10 * 1024 * 1024 + 1));
  await page
    .getByText(/10MB까지 등록 가능합니다/)
    .nth(1)
    .waitFor();
  equal(await page.getByText(/(제안서|사진)\.pdf/).count(), 0);
  await add(proposal, await file('소개.pdf'));
  await press(page, '소개.pdf 삭제');
  await press(page, '등록');
  await dismiss(page, '약관에 동의해주세요.');
  await tap(page, page.getByRole('checkbox', { name: '내용을 확인했습니다.' }));
  await press(page, '등록');
  await becomes(async () => (await calls('coprtn-save')).map(({ status }) => status), [200]);
  await rm(folder, { recursive: true });
  await text(page, '사업제휴 및 문의하러 가기').waitFor();
});

walk('notices, questions and answers, licences, company pages', async ({ page, address }) => {
  await open(page, address, { at: '/CustomerService/0' });
  await text(page, '[결제] 영수증은 어디에서 받나요?').waitFor();
  equal(await page.getByRole('tab', { name: '1:1 문의' }).count(), 0); // a guest's only page
  await tap(page, text(page, '[결제] 영수증은 어디에서 받나요?'));
  await field(page, '검색어를 입력하세요').fill('휴대폰');
  await press(page, '검색');
  await text(page, '[결제] 영수증은 어디에서 받나요?').waitFor({ state: 'detached' });
  await text(page, '[회원] 휴대폰 번호가 바뀌었어요.').waitFor();

  await page.goto(`${address}/Notice`);
  await tap(page, page.getByRole('link', { name: /봄 학기 수업 안내/ }));
  await page.waitForURL('**/NoticeDetail/24');

  await page.goto(`${address}/SettingApp`);
  await tap(page, text(page, '오픈소스 라이선스 확인하기'));
  await tap(page, page.getByText('@babel/runtime'));
  await say(page, 'Permission is hereby granted');
  await tap(page, page.getByText('@reduxjs/toolkit'));
  equal(await page.getByText('Permission is hereby granted').count(), 1);

  await page.goto(`${address}/Home`);
  await tap(page, page.getByText(/사업자 정보/).last());
  await tap(page, page.getByRole('link', { name: '이용약관', exact: true }));
  await page
    .getByText(/\(\d{4}\.\d\d\.\d\d\)/)
    .first()
    .waitFor();
});
