import { askPermission, PERMISSIONS, RESULTS } from './permissions.web';
import { getPosition } from './position.web';

const place = PERMISSIONS.IOS.LOCATION_WHEN_IN_USE;
const REFUSED = { code: 1, PERMISSION_DENIED: 1 };
const LOST = { code: 2, PERMISSION_DENIED: 1 };
const here = { coords: { latitude: 37.49, longitude: 126.92 } };

const getCurrentPosition = jest.fn<void, [found: (position: object) => void, failed: (failure: object) => void]>();
// Safari up to 18.5 always says so, whatever the parent has answered.
const query = async () => ({ state: 'prompt' });
Object.defineProperty(globalThis, 'navigator', {
  value: { geolocation: { getCurrentPosition }, permissions: { query } },
});
const nextTick = () => new Promise((resolve) => setTimeout(resolve));
beforeEach(() => getCurrentPosition.mockReset());

test.each([
  ['a position', RESULTS.GRANTED],
  ['no position', RESULTS.GRANTED],
  ['a refusal', RESULTS.BLOCKED],
] as const)('after a question that ends with %s, the permission is %s', async (outcome, result) => {
  getCurrentPosition.mockImplementation((found, failed) =>
    outcome === 'a position' ? found(here) : failed(outcome === 'a refusal' ? REFUSED : LOST),
  );
  expect(await askPermission(place)).toBe(result);
});

test('while the browser waits for the parent, nothing else asks it for the position', async () => {
  const answers = [askPermission(place), askPermission(place)];
  await nextTick();
  const position = getPosition({ maximumAge: 0, timeout: 1000 });
  await nextTick();
  expect(getCurrentPosition).toHaveBeenCalledTimes(1);
  getCurrentPosition.mockImplementation((found) => found(here));
  getCurrentPosition.mock.calls[0]![0](here);
  expect(await Promise.all([...answers, position])).toEqual([RESULTS.GRANTED, RESULTS.GRANTED, here.coords]);
  expect(getCurrentPosition).toHaveBeenCalledTimes(2);
});
