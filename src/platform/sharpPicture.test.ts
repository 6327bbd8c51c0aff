import { sharpPicture } from './sharpPicture.web';

test.each([
  [1, undefined, '/a.1f.png'],
  [1.5, undefined, '/a.1f@2x.png'],
  [4, undefined, '/a.1f@3x.png'],
  [4, 2, '/a.1f@2x.png'],
])('on a screen of %s pixels a point, the finest useful file that exists is taken', (ratio, finest, uri) => {
  Object.assign(globalThis, { devicePixelRatio: ratio });
  expect(sharpPicture({ uri: '/a.1f.png', width: 8 }, finest)).toEqual({ uri, width: 8 });
});
