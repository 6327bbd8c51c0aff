import { screen } from '@testing-library/react-native';

import { current, open, pause, start } from './testing';

test.each([
  ['MyCoupon', true],
  ['MyReviewClass', true],
  ['SelectQuestionTeacher', true], // a screen of the root stack
  ['Alarm', true],
  ['YeluPick', false], // only links to it ask
  ['CustomerService', false],
] as const)('whether %s asks a guest to sign in: %s', async (name, asks) => {
  await start();
  await open(name);
  if (asks) await screen.findByText('로그인을 해주세요.');
  else await pause(500);
  expect([current(), screen.queryAllByText('로그인을 해주세요.').length]).toEqual([name, asks ? 1 : 0]);
});
