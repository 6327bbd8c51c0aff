import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/text/Text';

import { lazy } from './lazy';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

test('a screen whose code failed to load can be loaded again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined); // React also logs what the boundary catches
  const load = jest.fn(async () => ({ default: ({ name }: { name: string }) => <Text>{name} 화면</Text> }));
  const offline = () => Promise.reject(new Error('offline'));
  load.mockImplementationOnce(offline).mockImplementationOnce(offline);
  const Notice = lazy(load);
  render(
    <ScreenErrorBoundary onLeave={() => undefined}>
      <Notice name="공지" />
    </ScreenErrorBoundary>,
  );
  fireEvent.press(await screen.findByText('다시 시도'));
  expect(await screen.findByText('공지 화면')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(3);
});
