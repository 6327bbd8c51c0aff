import { sharpPictures } from './sharpPictures.web';

test.each([
  [1, '/a.1f.png', '/b.2e.png'],
  [1.5, '/a.1f@2x.png', '/b.2e@2x.png'],
  [4, '/a.1f@3x.png', '/b.2e@2x.png'],
])('on a screen of %s pixels a point, the finest useful file that exists is taken', (ratio, a, b) => {
  Object.assign(globalThis, { devicePixelRatio: ratio });
  expect(sharpPictures({ a: { uri: '/a.1f.png', width: 8 }, b: { uri: '/b.2e.png' } }, { b: 2 })).toMatchObject({
    a: { uri: a, width: 8 },
    b: { uri: b },
  });
});
