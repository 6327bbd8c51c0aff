import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Dimensions, StyleSheet, type View } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { runBackHandlers } from '@/platform/back';

import Popup, { PopupPortal, PopupPosition, type PopupOptions } from './Popup';
import { SHEET_DRAG } from './Sheet';

const Middle = { position: PopupPosition.Middle };
const buttons = ['취소', '확인'];
const message = '삭제하시겠습니까?';

/** Shows a popup. `value` is 'open' until its promise resolves, then the result. */
async function show(options: PopupOptions) {
  const outcome = { value: 'open' as number | null | 'open' };
  await act(async () => {
    void Popup.showAsync(options).then((value) => (outcome.value = value));
  });
  return outcome;
}
const tapOutside = () => fireEvent.press(screen.getAllByTestId('backdrop').at(-1)!);
/** A second after the popup has opened: earlier taps are ignored. */
const tapOutsideLater = () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  tapOutside();
  clock.mockRestore();
};

describe('with a host', () => {
  beforeEach(() => void render(<PopupPortal />));

  test.each([
    ['dialog', Middle],
    ['sheet', {}],
  ])('a %s resolves with the button that closed it, else with null', async (_, position) => {
    for (const [press, value] of [
      [() => fireEvent.press(screen.getByText('확인')), 1],
      [() => fireEvent.press(screen.getByText('취소')), 0],
      [tapOutsideLater, null],
      [() => act(() => void runBackHandlers()), null],
      [() => act(() => Popup.hideAll()), null],
    ] as const) {
      const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
      const outcome = await show({ ...position, message, buttons });
      expect(screen.getByText(message)).toBeTruthy();
      tapOutside(); // the second tap of a double tap
      clock.mockRestore();
      press();
      await waitFor(() => expect(outcome.value).toBe(value));
      expect(screen.queryByText(message)).toBeNull();
    }
  });

  test('a popup that is removed before it was rendered resolves too', async () => {
    let value: number | null | undefined;
    await act(async () => {
      void Popup.showAsync({ message }).then((result) => (value = result));
      Popup.hideAll();
    });
    expect(value).toBeNull();
  });

  test('`onSelected` is called once, after the sheet has closed, with the button that was pressed first', async () => {
    const onSelected = jest.fn(() => expect(screen.getByText(message)).toBeTruthy());
    act(() => void Popup.show({ message, buttons, onSelected }));
    const [no, yes] = buttons.map((name) => screen.getByText(name));
    fireEvent.press(yes!);
    expect(onSelected).not.toHaveBeenCalled();
    fireEvent.press(no!);
    tapOutsideLater();
    await waitFor(() => expect(screen.queryByText(message)).toBeNull());
    expect(onSelected.mock.calls).toEqual([[1]]);
  });

  test.each([Middle, {}])('with closeSelected false a press is reported at the later close', async (position) => {
    const outcome = await show({ ...position, message, buttons, closeSelected: false });
    fireEvent.press(screen.getByText('취소'));
    await act(async () => {});
    expect(outcome.value).toBe('open');
    tapOutsideLater();
    await waitFor(() => expect(outcome.value).toBe(0));
  });

  test.each([Middle, {}])('with disableDismissOutside only the buttons close it', async (position) => {
    const outcome = await show({ ...position, message, buttons: { label: '확인' }, disableDismissOutside: true });
    tapOutsideLater();
    act(() => expect(runBackHandlers()).toBe(true));
    await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
    expect(outcome.value).toBe('open');
    fireEvent.press(screen.getByText('확인'));
    await waitFor(() => expect(outcome.value).toBe(0));
  });

  test('only the newest dialog reacts to the back key', async () => {
    const first = await show({ ...Middle, message: '첫째' });
    const second = await show({ ...Middle, message: '둘째' });
    act(() => void runBackHandlers());
    await waitFor(() => expect(second.value).toBeNull());
    expect(first.value).toBe('open');
  });

  test('the close icon is there only when asked for', async () => {
    await show({ ...Middle, message });
    expect(screen.queryByRole('button', { name: '닫기' })).toBeNull();
    const outcome = await show({ ...Middle, message, disableCloseButton: false });
    fireEvent.press(screen.getByRole('button', { name: '닫기' }));
    await waitFor(() => expect(outcome.value).toBeNull());
  });

  test('of several sheets only the lowest darkens the screen', async () => {
    await show({ message: '아래' });
    await show({ message: '위' });
    const backgrounds = () =>
      screen.getAllByTestId('dimming').map((layer) => StyleSheet.flatten(layer.props.style).backgroundColor);
    expect(backgrounds()).toEqual(['rgba(0,0,0,0.6)', undefined]);
  });

  test.each([
    [60, 'open'],
    [140, null],
  ])('after a drag of %i points the result is %s', async (translationY, value) => {
    const outcome = await show({ message, buttons });
    act(() =>
      fireGestureHandler(getByGestureTestId(SHEET_DRAG), [
        { state: State.BEGAN, translationY: 0 },
        { state: State.ACTIVE, translationY: translationY / 2 },
        { state: State.END, translationY },
      ]),
    );
    await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
    await waitFor(() => expect(outcome.value).toBe(value));
  });
});

describe('a choice list', () => {
  const list = [{ name: '서울' }, { name: '부산', disabled: true }, { name: '제주' }];
  const onSelected = jest.fn();
  beforeEach(() => {
    onSelected.mockClear();
    render(<PopupPortal />);
  });

  test('without buttons the first row pressed closes it', async () => {
    const onSelectedItem = jest.fn();
    act(() => void Popup.show({ listProps: { list, onSelected, onSelectedItem } }));
    fireEvent.press(screen.getByText('부산'));
    expect(onSelectedItem).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('제주'));
    expect(onSelectedItem).toHaveBeenCalledWith(list[2], 2);
    await waitFor(() => expect(onSelected.mock.calls).toEqual([[list[2], 2, null]]));
  });

  test('with buttons it reports the selected row and the button, which is null after a tap outside', async () => {
    const notForLists = jest.fn();
    const options = { buttons: ['확인'], onSelected: notForLists, listProps: { list, onSelected } };
    act(() => void Popup.show(options));
    fireEvent.press(screen.getByText('제주'));
    fireEvent.press(screen.getByText('확인'));
    await waitFor(() => expect(onSelected).toHaveBeenLastCalledWith(list[2], 2, 0));

    act(() => void Popup.show({ ...options, listProps: { ...options.listProps, selectedItemIndex: 0 } }));
    tapOutsideLater();
    await waitFor(() => expect(onSelected).toHaveBeenLastCalledWith(list[0], 0, null));

    act(() => void Popup.show(options));
    tapOutsideLater();
    await waitFor(() => expect(onSelected).toHaveBeenLastCalledWith(null, null, null));
    expect(notForLists).not.toHaveBeenCalled();
  });
});

describe('a menu', () => {
  const list = [{ name: '최신순' }, { name: '인기순' }];
  const onSelected = jest.fn();
  /** A button, 40 points high, at this distance from the top. */
  const anchor = (y: number) => {
    const measure: View['measure'] = (tell) => tell(0, 0, 100, 40, 20, y);
    return { current: { measure } as View };
  };
  beforeEach(() => {
    onSelected.mockClear();
    render(
      <SafeAreaInsetsContext value={{ top: 24, left: 0, right: 0, bottom: 48 }}>
        <PopupPortal />
      </SafeAreaInsetsContext>,
    );
  });

  test('reports the row selected at the start and each change, and closes after a press', async () => {
    for (const [row, reported] of [
      ['인기순', [[list[1], 1]]],
      [
        '최신순',
        [
          [list[1], 1],
          [list[0], 0],
        ],
      ],
    ] as const) {
      onSelected.mockClear();
      act(() => void Popup.showMenu({ buttonRef: anchor(100), list, selectedItemIndex: 1, height: 200, onSelected }));
      fireEvent.press(screen.getByText(row));
      await waitFor(() => expect(screen.queryByText(row)).toBeNull());
      expect(onSelected.mock.calls).toEqual(reported);
    }
  });

  test.each([
    [100, 140],
    [Dimensions.get('window').height - 250, Dimensions.get('window').height - 450], // above the button
    [100, 24, Dimensions.get('window').height - 100], // over the button: there is too little space on both sides
  ])('for a button at %i it opens at %i', (y, top, height = 200) => {
    act(() => void Popup.showMenu({ buttonRef: anchor(y), list, height }));
    expect(StyleSheet.flatten(screen.getByTestId('menu').props.style)).toMatchObject({ top, left: 20, width: 100 });
  });

  test('without its button it neither shows nor reports anything', () => {
    act(
      () => void Popup.showMenu({ buttonRef: { current: null }, list, selectedItemIndex: 1, height: 200, onSelected }),
    );
    expect(screen.queryByTestId('backdrop')).toBeNull();
    expect(onSelected).not.toHaveBeenCalled();
  });
});

test('without a host nothing is shown and the promise is rejected', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(Popup.show({ message })).toBeUndefined();
  expect(warn).toHaveBeenCalledWith('no container');
  await expect(Popup.showAsync({ message })).rejects.toBe('no container');
  warn.mockRestore();
});
