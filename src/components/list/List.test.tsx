import { act, render, screen } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';

import { Text } from '@/components/text/Text';

import { List } from './List';

const list = (...entries: string[]) => <List data={entries} renderItem={({ item }) => <Text>{item}</Text>} />;

test('a row that has just gone may still tell its size', () => {
  render(list('a', 'b', 'c'));
  // A phone measures beside the script: what it found arrives when the list may be another.
  let row = screen.getByText('c').parent;
  while (row && !row.props.onLayout) row = row.parent;
  const { onLayout } = row!.props as { onLayout: (event: LayoutChangeEvent) => void };
  const tell = () => act(() => onLayout({ nativeEvent: { layout: { width: 400, height: 90 } } } as LayoutChangeEvent));
  tell();

  screen.rerender(list('a'));
  tell();
  expect(screen.queryByText('c')).toBeNull();
});
