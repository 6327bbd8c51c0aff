import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/queryClient';

import {
  calls,
  choose,
  control,
  current,
  pressAfterSignInEnd,
  goBack,
  untilHeld,
  open,
  press,
  signIn,
  skipPressGuard,
  start,
  type,
  typed,
} from './testing';

const TEXT = '내용을 입력해주세요';

async function endSignInWhileAsking() {
  await start('parent');
  await open('CustomerService', { activeTab: 1 });
  await choose('문의 유형을 선택해주세요', '결제');
  type('제목을 입력해주세요', '영수증이 필요해요');
  type(TEXT, '두 장 모두 보내 주세요.');
  await pressAfterSignInEnd('문의하기');
  expect(current()).toBe('CustomerService');
  await press('확인');
  await waitFor(() => expect(current()).toBe('LoginPage'));
}

test('a question survives when the sign-in ends while the parent writes it', async () => {
  await endSignInWhileAsking();
  await screen.findByPlaceholderText('비밀번호');
  type('아이디(이메일)', 'parent@yelu.test');
  type('비밀번호', 'Yelu2580!');
  await press('로그인');
  await waitFor(() => expect(current()).toBe('CustomerService'));
  expect(typed(TEXT)).toBe('두 장 모두 보내 주세요.');
});

test('a question is removed when its member leaves the sign-in page', async () => {
  await endSignInWhileAsking();
  await goBack();
  await press('나가기');
  await waitFor(() => expect(current()).toBe('CustomerService'));
  await act(() => signIn('parent'));
  await goBack();
  await open('CustomerService', { activeTab: 1 });
  await screen.findByPlaceholderText(TEXT);
  expect(typed(TEXT)).toBe('');
});

test('a question that was sent from a second customer centre screen, opened by a link, is removed from the first one', async () => {
  await start('parent');
  await open('CustomerService', { activeTab: 0 });
  fireEvent.press(await screen.findByRole('tab', { name: '1:1 문의' }));
  await choose('문의 유형을 선택해주세요', '결제');
  type('제목을 입력해주세요', '영수증이 필요해요');
  type(TEXT, '두 장 모두 보내 주세요.');
  await open('CustomerService', { activeTab: 1 });
  await waitFor(() => expect(typed(TEXT)).toBe('두 장 모두 보내 주세요.'));
  await press('문의하기');
  await waitFor(async () => expect(await calls('qna-save')).toHaveLength(1));
  await goBack();
  expect(typed(TEXT)).toBe('');
});

test('a question is sent once, even if another screen opened above it while it was being sent', async () => {
  await start('parent');
  await open('TeacherQuestion', { teacher: { instrctrNo: 201, instrctrNm: '이하나', instrctrNcnm: '콩콩쌤' } });
  await screen.findByPlaceholderText('입력하세요');
  type('입력하세요', '준비물이 있나요?');
  type('내용을 입력해주세요.(최대 500자)', '다음 주에 무엇을 가져가나요?');
  await control('next', { path: '/v1/help/qna-save', held: true });
  await press('문의하기');
  await untilHeld();
  await open('Notice');
  await goBack();
  await skipPressGuard();
  await press('문의하기');
  await control('release');
  await screen.findByText(/문의가 완료되었습니다/);
  expect(await calls('qna-save')).toHaveLength(1);
});

test('a search word that is typed while the stored sign-in is restored stays in its field', async () => {
  await start();
  await open('CustomerService', { activeTab: 0 });
  await screen.findByPlaceholderText('검색어를 입력하세요');
  expect(screen.queryByRole('tab')).toBeNull();
  type('검색어를 입력하세요', '영수증');
  await act(() => signIn('parent'));
  await screen.findByRole('tab', { name: '1:1 문의' });
  expect(typed('검색어를 입력하세요')).toBe('영수증');
});

test('all answers are closed after a change of the category', async () => {
  await start();
  await open('CustomerService');
  const question = { name: /영수증은 어디에서 받나요/ };
  const change = async (from: string, to: string) => {
    await press(from);
    fireEvent.press((await screen.findAllByText(to)).at(-1)!);
  };
  await press(question.name);
  expect(screen.getByRole('button', { ...question, expanded: true })).toBeTruthy();
  await change('전체', '회원');
  await waitFor(() => expect(screen.queryByRole('button', question)).toBeNull());
  await change('회원', '전체');
  await screen.findByRole('button', { ...question, expanded: false });
});

test('a search works before the first list has loaded; one that fails says so, and can be retried', async () => {
  queryClient.setDefaultOptions({ queries: { retry: false } });
  const search = async (word: string) => {
    type('검색어를 입력하세요', word);
    await press('검색');
  };
  const [receipt, phone] = [/영수증은 어디에서 받나요/, /휴대폰 번호가 바뀌었어요/];
  await start();
  await control('next', { path: '/v1/help/faq', held: true });
  await open('CustomerService');
  await untilHeld();
  await search('영수증');
  await screen.findByText(receipt);
  await control('release');
  expect(screen.queryByText(phone)).toBeNull();

  await control('next', { path: '/v1/help/faq', status: 500 });
  await search('휴대폰');
  await screen.findByText('에러가 발생했습니다.');
  expect(screen.queryByText(receipt)).toBeNull();
  await press('다시 시도');
  await screen.findByText(phone);
});

test.each([
  ['without a date keep their title', [{ agreeSj: '이용약관', agreeDc: '' }], '이용약관'],
  [
    'are named after their date',
    [{ agreeSj: '이용약관', agreeDc: '', registDt: '2026-03-02 10:00:00' }],
    '이용약관 (2026.03.02)',
  ],
  ['may be missing', null, undefined],
])('terms of service %s', async (_, body, title) => {
  await control('next', { path: '/v1/common/terms-list', body });
  await start();
  await open('CompanyInfo');
  fireEvent.press(await screen.findByRole('link', { name: '이용약관' }));
  await waitFor(() => expect(current()).toBe('AgreeTerms'));
  if (title) await screen.findByRole('button', { name: title });
});
