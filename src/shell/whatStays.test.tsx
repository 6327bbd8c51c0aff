import { act, screen, waitFor } from '@testing-library/react-native';

import { openRoutes } from '@/navigation/openRoutes';
import { askBackHandlers } from '@/platform/back';

import { current, goBack, open, press, start } from './testing';
import { closeWhatStays, showWhatStays } from './whatStays';

const names = () =>
  openRoutes()
    .filter(({ way }) => way.every(({ state }) => state.type === 'stack'))
    .map(({ name }) => name);
const article = { bbsNo: 2401, type: 'B' };

test('the uppermost screen that stays comes to the front; of two articles the one that was in front', async () => {
  await start();
  await open('CommunityArticleDetail', article);
  await open('CommunityArticleDetail', { ...article, bbsNo: 2402 });
  await open('Notice');
  await open('CompanyInfo');
  act(showWhatStays);
  expect(names()).toEqual(['Root', 'MainDrawer', 'CommunityArticleDetail', 'CommunityArticleDetail']);
});

test('without such a screen it leads home; whoever signs in or pays is left alone', async () => {
  await start();
  await open('Notice');
  await open('Login');
  act(showWhatStays);
  expect(current()).toMatch(/^Login/);
  await goBack();
  act(showWhatStays);
  expect(current()).toBe('Home');
});

test('a sheet stays with its screen: hidden, and without the back key, while the sign-in is in front', async () => {
  await start();
  const sheet = () => screen.queryByRole('button', { name: '바로구매' });
  await open('ShopProductDetail', { prductId: 1001 });
  await press('구매하기');
  await waitFor(sheet);
  act(showWhatStays);
  expect(current()).toBe('ShopProductDetail');
  await open('Login');
  expect(sheet()).toBeNull();
  expect(askBackHandlers()).toBe(false);
  await goBack();
  expect(sheet()).toBeTruthy();
  act(() => expect(askBackHandlers()).toBe(true));
  await waitFor(() => expect(sheet()).toBeNull());
});

test('for another member all that stayed closes, and what was opened from it, under the sign-in', async () => {
  await start();
  await open('Notice');
  await open('CommunityArticleDetail', article);
  await open('Introduction');
  await open('CustomerService', { activeTab: 0 });
  await open('Login');
  act(closeWhatStays);
  expect(names().slice(0, 4)).toEqual(['Root', 'MainDrawer', 'Notice', 'Login']);
  await goBack();
  expect(current()).toBe('Notice');
});
