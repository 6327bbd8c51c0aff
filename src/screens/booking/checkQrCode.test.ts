import { DeepLinkUrl, DynamicLinkUrl } from '@/base/settings';

import { checkQrCode } from './checkQrCode';

const short = (link: string) => `${DynamicLinkUrl}/?link=${encodeURIComponent(link)}`;
test.each([
  ['https://elsewhere.test/?classNo=123&type=a', '123'],
  ['classNo=abc', undefined],
  ['8801234567890', undefined],
  ['', undefined],
  [undefined, undefined],
  [`${DeepLinkUrl}/ClassRegister/4567`, '4567'],
  [`${DeepLinkUrl}/ClassRegister/4567/`, '4567'],
  [`${DeepLinkUrl}/ClassRegister/4567?from=https://elsewhere.test/a/b#/c/`, '4567'],
  [`${DeepLinkUrl}/ClassRegister/`, undefined],
  [short(`${DeepLinkUrl}/ClassRegister/4567`), '4567'],
  [short(`${DeepLinkUrl}/ClassRegister/4567/?by=a/b`), '4567'],
  [`${short(`${DeepLinkUrl}/ShopProductDetail/1`)}&classNo=5`, undefined],
])('the code %s leads to the class %s', async (code, classNo) => expect(await checkQrCode(code)).toBe(classNo));

test('an address that only begins like ours is not opened', async () => {
  const opened = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('opened'));
  expect(await checkQrCode(`${DynamicLinkUrl}.elsewhere.test/x`)).toBeUndefined();
  expect(opened).not.toHaveBeenCalled();
});
