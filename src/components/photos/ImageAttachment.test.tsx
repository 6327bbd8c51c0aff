import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import Toast from '@/components/overlays/Toast';
import * as picker from '@/platform/photoPicker';

import ImageAttachment, { uploadsOf } from './ImageAttachment';

const MB = 1024 * 1024;
const photo = (path: string, mime = 'image/jpeg', size = MB): picker.PickedPhoto => ({
  path,
  mime,
  size,
  width: 4,
  height: 3,
});
const stored = [12, 15, 17].map((fileNo) => ({ fileNo, fileUrl: `http://localhost/${fileNo}.png` }));

const pick = jest.spyOn(picker, 'pickPhotos');
const toast = jest.spyOn(Toast, 'show').mockImplementation();
afterEach(() => jest.clearAllMocks());

function mount() {
  const onChange = jest.fn();
  render(
    <ImageAttachment maxLength={5} maxMB={10} allowExtensions={['JPG', 'PNG']} images={stored} onChange={onChange} />,
  );
  const add = async (...photos: picker.PickedPhoto[]) => {
    pick.mockResolvedValue(photos);
    await act(() => new Promise((resolve) => setTimeout(resolve, 1050)));
    fireEvent.press(screen.getByRole('button', { name: /^사진 추가/ }));
    await act(async () => {});
  };
  const latest = () =>
    onChange.mock.lastCall as Parameters<NonNullable<Parameters<typeof ImageAttachment>[0]['onChange']>>;
  return { add, latest };
}

test('one unsuitable photo refuses all that were chosen with it', async () => {
  const { add, latest } = mount();
  expect(latest()).toEqual([stored, []]);
  for (const [photos, message] of [
    [[photo('1'), photo('2'), photo('3')], '최대 5개까지 첨부 가능합니다.'],
    [[photo('1'), photo('2', 'image/gif')], 'JPG, PNG만 첨부 가능합니다.'],
    [[photo('1'), { ...photo('no picture'), width: undefined, height: undefined }], 'JPG, PNG만 첨부 가능합니다.'],
    [[photo('1'), photo('2', 'image/png', 9 * MB + 1)], '최대 10MB까지 등록 가능합니다.'],
  ] as const) {
    await add(...photos);
    expect(toast).toHaveBeenLastCalledWith(message);
    expect(latest()[0]).toEqual(stored);
  }
  expect(pick).toHaveBeenLastCalledWith(2, expect.anything());
  await add(photo('1'), photo('2', 'image/png', 9 * MB));
  expect(latest()[0]).toHaveLength(5);
  expect(uploadsOf(latest()[0]).map(({ name }) => name)).toEqual(['1', '2']);
  await add(photo('3'));
  expect(pick).toHaveBeenCalledTimes(5); // the limit is reached: no picker opens
});

test('removed pictures of the server are reported in the order of their removal, new ones are not', async () => {
  const { add, latest } = mount();
  await add(photo('1'));
  await waitFor(() => expect(screen.getAllByRole('button', { name: '사진 삭제' })).toHaveLength(4));
  for (const place of [2, 0, 1]) fireEvent.press(screen.getAllByRole('button', { name: '사진 삭제' })[place]!);
  expect(latest()).toEqual([[stored[1]], [17, 12]]);
});
