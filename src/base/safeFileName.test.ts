import { nameInAddress } from './safeFileName';

test.each([
  ['https://files.example/a/%ED%95%9C%EA%B8%80%20%EC%82%AC%EC%A7%84.jpg?size=big', '한글 사진.jpg'],
  ['https://files.example/a/한글.jpg#1', '한글.jpg'],
  ['https://files.example/50%.png', '50_.png'],
  ['https://files.example/a/..%2F..%2Fauth.db', 'auth.db'],
  ['https://files.example/a/', ''],
])('%s leads to "%s"', (address, name) => {
  expect(nameInAddress(address)).toBe(name);
});
