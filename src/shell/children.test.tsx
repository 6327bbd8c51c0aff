import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { addShopCart } from '@/api/shop';
import * as photos from '@/components/photos/choosePhotos';

import {
  calls,
  confirm,
  control,
  countedInCart,
  current,
  untilHeld,
  open,
  press,
  skipPressGuard,
  signIn,
  start,
  type,
  typed,
} from './testing';

const choose = async (box: string, entry: string) => {
  await press(box);
  fireEvent.press(await screen.findByRole('option', { name: entry }));
  await waitFor(() => expect(screen.queryByRole('option')).toBeNull());
};

test("the first child can't be registered without consent to the terms; typed text survives a refusal", async () => {
  await start('empty');
  await open('ChildrenManagement');
  await screen.findByText('등록된 자녀정보가 없습니다.');
  expect(screen.queryByText('자녀정보 삭제')).toBeNull();
  await control('next', { path: '/v1/mber/chldrn-stplat-list', status: 400 });
  await press('자녀정보 추가');
  const again = await screen.findByRole('button', { name: '다시 시도' });
  expect(screen.queryByPlaceholderText('이름 입력')).toBeNull();
  fireEvent.press(again);
  await screen.findByRole('checkbox', { name: /필수/ });
  type('이름 입력', '봄이');
  await press('등록');
  await confirm('필수 약관에 동의해주세요.');
  expect(await calls('/v1/chldrn/save')).toEqual([]);

  fireEvent.press(await screen.findByRole('checkbox', { name: /필수/ }));
  await choose('연도', '2024');
  await choose('월', '2');
  await choose('일', '29');
  fireEvent.press(screen.getByRole('radio', { name: '여자' }));
  await control('next', { path: '/v1/chldrn/save', status: 500, code: 500 });
  await skipPressGuard();
  await press('등록');
  await confirm('자녀 정보를 입력해주세요.');
  expect(typed('이름 입력')).toBe('봄이');
  await skipPressGuard();
  await press('등록');
  await waitFor(() => expect(current()).toBe('ChildrenManagement'));
  await screen.findByText('봄이');
  expect((await calls('/v1/chldrn/save')).at(-1)).toMatchObject({ chldrnNo: '0', brthdy: '20240229', sexdstn: 'F' });
});

test('the buttons below the list wait for it, because they would move while the parent taps', async () => {
  await start('parent');
  await control('next', { path: '/v1/chldrn/list', held: true });
  await open('ChildrenManagement');
  await untilHeld();
  expect(screen.queryByText('자녀정보 추가')).toBeNull();
  await control('release');
  await screen.findByText('김서아');
  screen.getByText('자녀정보 추가');
});

test('the form survives the end of the sign-in', async () => {
  await start('parent');
  await open('ChildrenManagement');
  await press('김서아 수정');
  fireEvent.press(await screen.findByRole('checkbox', { name: /필수/ }));
  type('이름 입력', '김서윤');
  await control('expire', { mberId: '1001', what: 'session' });
  await press('수정');
  await screen.findByText('로그인을 해주세요.');
  await signIn();
  await skipPressGuard();
  await press('수정');
  await waitFor(() => expect(current()).toBe('ChildrenManagement'));
  await screen.findByText('김서윤');
});

test('a new photo replaces the stored one, and only that one is deleted', async () => {
  const photo = {
    path: 'file:///new.jpg',
    mime: 'image/jpeg',
    size: 3,
    width: 4,
    height: 3,
    file: new Blob(['new'], { type: 'image/jpeg' }),
  };
  const choose = jest.spyOn(photos, 'choosePhotos').mockResolvedValue([{ ...photo, width: undefined }]);
  await start('parent');
  await open('ChildrenManagement');
  await press('김서아 수정');
  fireEvent.press(await screen.findByRole('checkbox', { name: /필수/ }));
  await press('사진 삭제');
  await press('사진 추가');
  await screen.findByText('JPEG, JPG, PNG, HEIF, HEIC만 첨부 가능합니다.');
  choose.mockResolvedValue([photo]);
  await skipPressGuard();
  await press('사진 추가');
  await screen.findByRole('button', { name: '사진 삭제' });
  await press('수정');
  await waitFor(() => expect(current()).toBe('ChildrenManagement'));
  const [sent] = await calls('/v1/chldrn/modify');
  expect(sent).toMatchObject({ delFileNoList: expect.stringMatching(/^\d+$/) });
});

test('only a child without a current class can be deleted', async () => {
  const changeable = () => screen.queryAllByRole('button', { name: / 수정$/ });
  await start('parent');
  await open('ChildrenManagement');
  await press('자녀정보 삭제');
  await act(() => addShopCart([{ prductTy: 'C', classNo: 7001, chldrnNo: 502, chldrnRemark: '' }]));
  await waitFor(() => expect(countedInCart()).toBe(9));
  const cards = await screen.findAllByRole('radio');
  for (const card of cards) fireEvent.press(card);
  await screen.findByText('현재 수강 내역이 있는 자녀는 삭제할 수 없으며, 수정만 가능합니다.');
  await control('next', { path: '/v1/chldrn/delete', status: 400, message: '잠시 후 다시 시도해 주세요.' });
  await press('삭제');
  await confirm('잠시 후 다시 시도해 주세요.');
  await skipPressGuard();
  await control('next', { path: '/v1/chldrn/list', held: true });
  await press('삭제');
  await untilHeld();
  expect(changeable()).toHaveLength(0); // the deleted child must not appear again until the list is reloaded
  await control('release');
  await waitFor(() => expect(changeable()).toHaveLength(cards.length - 1));
  expect(await calls('/v1/chldrn/delete')).toHaveLength(2);
  await waitFor(() => expect(countedInCart()).toBe(8)); // the child's class has left the cart
  await act(async () => undefined);
});
