import { strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import {
  requestSignIn,
  becomes,
  button,
  dismiss,
  field,
  open as openApplication,
  press,
  pressAgain,
  waitForText,
  signIn,
  tap,
} from './steps';
import { walk } from './walk';

/** Opens a screen as a member who is already signed in. */
const open = (page: Page, address: string, at: string) => openApplication(page, address, { at, member: 'parent' });

/** Checks that the home tab is shown and that the stored sign-in is gone. */
async function isSignedOut(page: Page) {
  await page.waitForURL('**/Home');
  await button(page, '커뮤니티').waitFor();
  equal(await page.evaluate(() => localStorage.getItem('auth')), null);
}

async function requestPhoneCode(page: Page, phone: string) {
  await field(page, '-없이 숫자만 입력').fill(phone);
  await press(page, '인증번호 받기');
  await waitForText(page, '다시 받기');
}

walk('a member changes everything that the profile holds', async ({ page, address, dropConnection }) => {
  await open(page, address, '/UserInfoManagement');

  await press(page, '닉네임 변경');
  await field(page, '닉네임 입력').fill('새싹맘');
  await press(page, '중복 확인');
  await waitForText(page, '이미 사용중인 닉네임입니다.');
  equal(await button(page, '확인').isDisabled(), true);
  await field(page, '닉네임 입력').fill('하준맘');
  await pressAgain(page, '중복 확인');
  await waitForText(page, '사용 가능한 닉네임입니다.');
  await press(page, '확인');
  await waitForText(page, '하준맘');

  await press(page, '휴대폰 번호 변경');
  await requestPhoneCode(page, '01012345678');
  await field(page, '인증번호 입력').fill('123456');
  await field(page, '-없이 숫자만 입력').fill('01099990000'); // the code was for the other number
  equal(await button(page, '확인').isDisabled(), true);
  await pressAgain(page, '다시 받기');
  const code = field(page, '인증번호 입력');
  // Codes are accepted only after the response to the request for a new one.
  await becomes(
    () =>
      code
        .fill('')
        .then(() => code.fill('111111'))
        .then(() => button(page, '확인').isDisabled()),
    false,
  );
  await press(page, '확인');
  await waitForText(page, '인증번호가 일치하지 않습니다.');
  await field(page, '인증번호 입력').fill('123456');
  await pressAgain(page, '확인');
  await waitForText(page, '010-9999-0000');

  await press(page, '생년월일 변경');
  equal(await field(page, 'YYYYMMDD').inputValue(), '19900102');
  await field(page, 'YYYYMMDD').fill('1991년1월');
  equal(await button(page, '확인').isDisabled(), true);
  await field(page, 'YYYYMMDD').fill('1991년01월');
  await press(page, '확인');
  await waitForText(page, '잘못된 생년월일 입니다. 다시 입력해주세요.');
  await field(page, 'YYYYMMDD').fill('19910203');
  await dropConnection('/v1/on/mber/new-brthdy');
  await pressAgain(page, '확인');
  await page.getByRole('alert').last().waitFor();
  await pressAgain(page, '확인');
  await waitForText(page, '19910203');
});

walk('a new password ends the session', async ({ page, address }) => {
  await open(page, address, '/UserInfoManagement');
  await press(page, '비밀번호 변경');
  await field(page, 'ID(이메일) 입력').fill('two@yelu.test');
  await press(page, '비밀번호 재설정');
  await waitForText(page, '현재 로그인한 계정과 다른 아이디입니다.');
  await field(page, 'ID(이메일) 입력').fill('parent@yelu.test');
  await requestPhoneCode(page, '01011110001');
  await field(page, '인증번호 입력').fill('123456');
  await pressAgain(page, '비밀번호 재설정');

  const type = async (password: string, again = password) => {
    await field(page, '비밀번호 입력').fill(password);
    await field(page, '비밀번호 재입력').fill(again);
    await pressAgain(page, '확인');
  };
  await type('Yelu1379!', 'Yelu1379?');
  await dismiss(page, '비밀번호와 일치하지 않습니다.');
  await type('Yelu2580!');
  await dismiss(page, '현재 사용하고 있는 비밀번호입니다.');
  equal(await field(page, '비밀번호 입력').inputValue(), 'Yelu2580!');
  await type('Yelu1379!');
  await isSignedOut(page);
  equal((await requestSignIn(address, 'parent', 'Yelu2580!')).ok, false);
  equal((await requestSignIn(address, 'parent', 'Yelu1379!')).ok, true);
});

walk('consents are kept, also over a restart, and signing out leads home', async ({ page, address, control }) => {
  await open(page, address, '/SettingApp');
  const consent = (name: string, checked: boolean) => page.getByRole('switch', { name, checked });
  await tap(page, consent('마케팅 정보 수신 동의', true));
  await dismiss(page, '알람을 해제 하시겠습니까?');
  await consent('마케팅 정보 수신 동의', false).waitFor();
  await tap(page, consent('커뮤니티 알림', false));
  await waitForText(page, '커뮤니티 알림을 동의하였습니다.');
  await control('next', { path: '/v1/on/mber/push-setup', method: 'POST', status: 500 });
  await tap(page, consent('수업 알림', true));
  await consent('수업 알림', true).waitFor();

  await page.reload();
  await consent('마케팅 정보 수신 동의', false).waitFor();
  await consent('커뮤니티 알림', true).waitFor();
  await consent('수업 알림', true).waitFor();
  await press(page, '로그아웃');
  await isSignedOut(page);
});

walk('a parent signs in to read the notifications', async ({ page, address }) => {
  await openApplication(page, address, { at: '/Alarm' });
  await waitForText(page, '알림이 없습니다.');
  await dismiss(page, '로그인을 해주세요.');
  await signIn(page);

  await waitForText(page, '이번 주 옐루 PICK이 도착했어요');
  await page.getByLabel('읽지 않음').first().waitFor();
  await press(page, '모두 읽음');
  await page.getByLabel('읽지 않음').first().waitFor({ state: 'detached' });
  await tap(page, page.getByText('이번 주 옐루 PICK이 도착했어요'));
  await page.waitForURL('**/YeluPick');
  await page.goBack();
  await page.waitForURL('**/Alarm');
});

walk('a parent leaves the membership', async ({ page, address, control }) => {
  await open(page, address, '/UserInfoManagement');
  await press(page, '회원탈퇴');
  equal(await button(page, '탈퇴하기').isDisabled(), true);
  await tap(page, page.getByRole('checkbox', { name: '내용을 확인했습니다.' }));
  await control('next', { path: '/v1/mber/resign', status: 500 });
  await press(page, '탈퇴하기');
  await dismiss(page, '회원탈퇴에 실패하였습니다. 관리자에게 문의바랍니다.');
  await pressAgain(page, '탈퇴하기');
  await dismiss(page, '탈퇴처리 되었습니다.');
  await isSignedOut(page);
  equal((await requestSignIn(address, 'parent', 'Yelu2580!')).ok, false);
});

walk(
  'links in rich content lead to the blocked members and the referral codes',
  async ({ page, address, control, dropConnection }) => {
    const link = (route: string) => `<p><a href="https://example.invalid/navigation/${route}">${route}</a></p>`;
    const prductDetailTxt = link('ManageBlockUser') + link('RecommendCodeSave');
    await control('patch', { table: 'products', key: '1001', values: { prductDetailTxt } });
    await open(page, address, '/ShopProductDetail/1001');
    const follow = (route: string) => tap(page, page.frameLocator('iframe').first().getByText(route));

    await follow('ManageBlockUser');
    await dropConnection('/v1/bbs/unblock-mber');
    await press(page, '친구8 차단 해제');
    await waitForText(page, '네트워크 연결이 원활하지 않습니다.');
    await pressAgain(page, '친구8 차단 해제');
    await button(page, '친구8 차단 해제').waitFor({ state: 'detached' });
    await press(page, '뒤로');

    await follow('RecommendCodeSave');
    for (const [code, outcome] of [
      ['1001', '본인의 추천 코드는 등록할 수 없습니다.'],
      ['1103', '추천 코드가 등록되었습니다.'],
    ] as const) {
      await field(page, '숫자만 입력해 주세요.').fill(code);
      await pressAgain(page, '등록');
      await dismiss(page, '등록하시겠습니까?');
      await waitForText(page, outcome);
      if (code === '1001') await dismiss(page, outcome);
    }
    await waitForText(page, '친구3');
    equal(await field(page, '숫자만 입력해 주세요.').inputValue(), '');
  },
);
