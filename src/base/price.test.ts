import { amount, discountRate } from './price';

test.each([
  // discount, list price, percent
  [2900, 20000, 15],
  [500, 10000, 5],
  [125, 1000, 13],
  [124, 1000, 12],
  [4, 1000, 0],
  [100, 30000, 0],
  [100, 0, 0],
  [0, 1000, 0],
  [-100, 1000, 0],
  [undefined, 1000, 0],
])('%s off %s is %i percent', (discount, price, rate) => {
  expect(discountRate(discount, price)).toBe(rate);
});

test.each([
  [1234567, '1,234,567'],
  [-5000, '-5,000'],
  [-0, '0'],
  [0, '0'],
  [undefined, '0'],
  [NaN, '0'],
])('%s won reads %s', (won, text) => {
  expect(amount(won)).toBe(text);
});
