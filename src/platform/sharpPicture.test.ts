import { sharpPicture } from './sharpPicture.web';

test.each([
  [1, undefined, '/a.1f.png'],
  [1.5, undefined, '/a.1f@2x.png'],
  [4, undefined, '/a.1f@3x.png'],
  [4, 2, '/a.1f@2x.png'],
])('a screen with %s pixels per point gets a sharp file, or the finest that exists', (ratio, finest, uri) => {
  Object.assign(globalThis, { devicePixelRatio: ratio });
  expect(sharpPicture({ uri: '/a.1f.png', width: 8 }, finest)).toEqual({ uri, width: 8 });
});
