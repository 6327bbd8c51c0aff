import { fireEvent, screen } from '@testing-library/react-native';

import { control, current, open, pause, press, start, type, typed } from './testing';

test('a question outlives the sign-in that ended while it was written', async () => {
  await start('parent');
  await open('CustomerService', { activeTab: 1 });
  await press('문의 유형을 선택해주세요');
  fireEvent.press(await screen.findByText('결제'));
  type('제목을 입력해주세요', '영수증이 필요해요');
  type('내용을 입력해주세요', '두 장 모두 보내 주세요.');
  await control('expire', { mberId: '1001', what: 'session' });
  await press('문의하기');
  await press('확인');
  await pause();
  await press('문의하기');
  await screen.findByText('로그인을 해주세요.');
  expect(current()).toBe('CustomerService');
  expect(typed('내용을 입력해주세요')).toBe('두 장 모두 보내 주세요.');
});
