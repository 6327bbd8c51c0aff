import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';

import { useWindow } from '@/platform/useWindow';

import { Column } from './Column';

const sizeOf = ([width, height]: readonly [number, number]) => ({ width, height, scale: 1, fontScale: 1 });
const before = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
afterEach(() => act(() => Dimensions.set(before)));

/** As wide as `useWindow` says that the window is. */
const Page = () => <View testID="page" style={{ width: useWindow().width }} />;

const tablet = [1104, 884] as const;
test.each([
  ['a phone', [390, 844], [390, 844], 390],
  ['a phone that shows a film', [844, 390], [844, 390], 844],
  ['a tablet on its side', tablet, tablet, 430],
  ['a tablet upright', [884, 1104], [884, 1104], 884],
  ['the upper half of a tablet', [1104, 430], tablet, 430],
  ['a narrow part of a tablet', [360, 884], tablet, 360],
  ['an unfolded phone', [748, 832], [748, 832], 430],
] as const)('the width of a page and of a photo on %s', (_, window, display, width) => {
  render(
    <>
      <Column route="Home">
        <Page />
      </Column>
      <Column route="MediaViewer">
        <Page />
      </Column>
    </>,
  );
  act(() => Dimensions.set({ window: sizeOf(window), screen: sizeOf(display) }));
  const [page, photo] = screen.getAllByTestId('page');
  expect(page).toHaveStyle({ width });
  expect(photo).toHaveStyle({ width: window[0] });
});
