import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import '../../../backend/testing';

import { queryClient } from '@/api/queryClient';
import Popup, { PopupPortal } from '@/components/overlays/Popup';

import { SelectArea } from './SelectArea';

afterEach(() => {
  act(() => void Popup.hideAll());
  queryClient.clear();
});

test('choosing another region clears the city', async () => {
  const onSubmit = jest.fn();
  render(
    <QueryClientProvider client={queryClient}>
      <SelectArea buttonTitle="검색" onSubmit={onSubmit} />
      <PopupPortal />
    </QueryClientProvider>,
  );
  const choose = async (field: string, name: string) => {
    const box = screen.getAllByText(field).at(-1)!;
    fireEvent.press(box);
    fireEvent.press(box); // a quick second tap, before the list covers the field
    fireEvent.press(await screen.findByText(name));
    await waitFor(() => expect(screen.queryByTestId('backdrop')).toBeNull());
  };
  const submit = () => screen.getByRole('button', { name: '검색' });

  await choose('지역 선택', '서울');
  expect(submit()).toBeDisabled();
  await choose('시/구 선택', '관악구');
  fireEvent.press(submit());
  expect(onSubmit).toHaveBeenCalledWith({
    area: expect.objectContaining({ areaCode: '11' }),
    subArea: expect.objectContaining({ areaCode: '11620', fullArea: '서울 관악구' }),
  });

  await choose('서울', '경기');
  expect(submit()).toBeDisabled();
  expect(screen.queryByText('관악구')).toBeNull();
});
