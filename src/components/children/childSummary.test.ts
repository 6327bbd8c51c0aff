import { childSummary } from './childSummary';

test('leaves out what is missing, and takes missing parts of the birth date from the whole date', () => {
  expect(childSummary({ brthdy: '20210305', brthdy2: '04', age: '4세', sexdstnNm: '여' })).toBe(
    '2021.04.05 / 4세 / 여',
  );
  expect(childSummary({ age: '4세' })).toBe('4세');
  expect(childSummary({})).toBe('');
});
