import { askPermission, PERMISSIONS, RESULTS } from './permissions.web';
import { getPosition } from './position.web';

const place = PERMISSIONS.IOS.LOCATION_WHEN_IN_USE;
const REFUSED = { code: 1, PERMISSION_DENIED: 1 };
const LOST = { code: 2, PERMISSION_DENIED: 1 };
const here = { coords: { latitude: 37.49, longitude: 126.92 } };

const getCurrentPosition = jest.fn<void, [found: (position: object) => void, failed: (failure: object) => void]>();
// As Safari up to 18.5 does, whatever was answered.
const query = async () => ({ state: 'prompt' });
Object.defineProperty(globalThis, 'navigator', {
  value: { geolocation: { getCurrentPosition }, permissions: { query } },
});
const turn = () => new Promise((resolve) => setTimeout(resolve));
beforeEach(() => getCurrentPosition.mockReset());

test.each([
  ['a position', RESULTS.GRANTED],
  ['no position', RESULTS.GRANTED],
  ['a refusal', RESULTS.BLOCKED],
] as const)('a question that brings %s: %s', async (outcome, result) => {
  getCurrentPosition.mockImplementation((found, failed) =>
    outcome === 'a position' ? found(here) : failed(outcome === 'a refusal' ? REFUSED : LOST),
  );
  expect(await askPermission(place)).toBe(result);
});

test('nothing else asks the browser for the position while its question stands', async () => {
  const answers = [askPermission(place), askPermission(place)];
  await turn();
  const position = getPosition({ maximumAge: 0, timeout: 1000 });
  await turn();
  expect(getCurrentPosition).toHaveBeenCalledTimes(1);
  getCurrentPosition.mockImplementation((found) => found(here));
  getCurrentPosition.mock.calls[0]![0](here);
  expect(await Promise.all([...answers, position])).toEqual([RESULTS.GRANTED, RESULTS.GRANTED, here.coords]);
  expect(getCurrentPosition).toHaveBeenCalledTimes(2);
});
