import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';

import type * as Permissions from './permissions';

jest.mock('expo-camera', () => ({ Camera: {} }));
jest.mock('expo-location', () => ({}));
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-media-library', () => ({ getPermissionsAsync: jest.fn(), requestPermissionsAsync: jest.fn() }));
const { askPermission, PERMISSIONS } = jest.requireActual<typeof Permissions>('./permissions.ts'); // of the phones

const some = { granted: true, canAskAgain: true, accessPrivileges: 'limited' };
const all = { granted: true, canAskAgain: true, accessPrivileges: 'all' };
const none = { granted: false, canAskAgain: true, accessPrivileges: 'none' };

test.each([
  [some, all, 'limited', 0],
  [all, none, 'granted', 0],
  [none, some, 'limited', 1],
  [{ ...none, canAskAgain: false }, all, 'granted', 1],
])('who holds %p is asked only when refused', async (held, answer, result, questions) => {
  jest.mocked(getPermissionsAsync).mockResolvedValue(held as never);
  const ask = jest.mocked(requestPermissionsAsync).mockReset();
  ask.mockResolvedValue(answer as never);
  expect(await askPermission(PERMISSIONS.ANDROID.READ_MEDIA_IMAGES)).toBe(result);
  expect(ask).toHaveBeenCalledTimes(questions);
});
