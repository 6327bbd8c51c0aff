import type * as Permissions from './permissions';
import { askPermission as askInBrowser } from './permissions.web';

const mockAsk = jest.fn();
const mockPhone = { apiLevel: 0 };
jest.mock('expo-camera', () => ({ Camera: {} }));
jest.mock('expo-location', () => ({}));
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-media-library', () => ({ requestPermissionsAsync: mockAsk }));
jest.mock('./system', () => mockPhone);

const all = { granted: true, canAskAgain: true, accessPrivileges: 'all' };
const none = { granted: false, canAskAgain: true, accessPrivileges: 'none' };
const { IOS, ANDROID } = jest.requireActual<typeof Permissions>('./permissionNames').PERMISSIONS;

test.each([
  [0, IOS.PHOTO_LIBRARY, { ...all, accessPrivileges: 'limited' }, 'limited'],
  [32, ANDROID.WRITE_EXTERNAL_STORAGE, all, 'granted'],
  [32, ANDROID.WRITE_EXTERNAL_STORAGE, none, 'denied'],
  [32, ANDROID.WRITE_EXTERNAL_STORAGE, { ...none, canAskAgain: false }, 'blocked'],
  [33, ANDROID.READ_MEDIA_IMAGES, undefined, 'granted'], // without a question
])('Android %s, %s, answered %p: %s', async (apiLevel, permission, answer, result) => {
  mockPhone.apiLevel = apiLevel;
  mockAsk.mockReset().mockResolvedValue(answer);
  await jest.isolateModulesAsync(async () => {
    const { askPermission } = jest.requireActual<typeof Permissions>('./permissions.ts'); // the phones' version
    expect(await askPermission(permission)).toBe(result);
  });
  expect(mockAsk).toHaveBeenCalledTimes(answer ? 1 : 0);
});

test.each([
  ['NotAllowedError', 'blocked'],
  ['NotFoundError', 'unavailable'], // a computer without a camera
])('in a browser, a camera that fails with %s is %s', async (name, result) => {
  const getUserMedia = () => Promise.reject(new DOMException('', name));
  const query = async () => ({ state: 'prompt' });
  const navigator = { mediaDevices: { getUserMedia }, permissions: { query } };
  Object.defineProperty(globalThis, 'navigator', { value: navigator, configurable: true });
  expect(await askInBrowser(ANDROID.CAMERA)).toBe(result);
});
