import { act, screen } from '@testing-library/react-native';

import { store } from '@/store/store';
import { setTubeLimit } from '@/store/tubeYelu';
import { logout } from '@/store/user';

import { open, start } from './testing';

afterEach(() => act(() => store.dispatch(setTubeLimit(null))));

test('a sign-out leaves the viewing limit to the parents', async () => {
  await start('parent');
  await open('TubePick');
  await screen.findByRole('button', { name: '영상 시청 제한' });
  await act(() => store.dispatch(setTubeLimit({ type: 'Timer', time: 10, isLimitEnabled: true })));
  await act(() => store.dispatch(logout()));
  await screen.findByRole('button', { name: '영상 시청 제한 해제' });
});
