import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationContainerRef } from '@/navigation/navigation';
import { openRoutes } from '@/navigation/openRoutes';
import { askBackHandlers } from '@/platform/back';

import { current, goBack, open, press, start } from './testing';
import { beginAnew, showWhatStays } from './whatStays';

const names = () =>
  openRoutes()
    .filter(({ way }) => way.every(({ state }) => state.type === 'stack'))
    .map(({ name }) => name);
const article = { bbsNo: 2401, type: 'B' };

test('whoever may be there as a guest stays, and the newest form comes to the front; of two articles the right one', async () => {
  await start();
  await open('CommunityArticleDetail', article);
  await open('CommunityArticleDetail', { ...article, bbsNo: 2402 });
  act(() => showWhatStays(true));
  expect(current()).toBe('CommunityArticleDetail');
  await open('MyCoupon');
  await open('SelectQuestionTeacher');
  act(() => showWhatStays(true));
  expect(names()).toEqual(['Root', 'MainDrawer', 'CommunityArticleDetail', 'CommunityArticleDetail']);
});

test('without such a screen it leads home; whoever signs in or pays is left alone', async () => {
  await start();
  await open('MyYelu');
  await open('MyCoupon');
  await open('Login');
  act(() => showWhatStays(true));
  expect(current()).toMatch(/^Login/);
  await goBack();
  act(() => showWhatStays(true));
  expect(current()).toBe('Home');
});

test('a sheet stays with its screen: hidden, and without the back key, while the sign-in is in front', async () => {
  await start();
  const sheet = () => screen.queryByRole('button', { name: '바로구매' });
  await open('ShopProductDetail', { prductId: 1001 });
  await press('구매하기');
  await waitFor(sheet);
  act(() => showWhatStays(false));
  expect(current()).toBe('ShopProductDetail');
  await open('Login');
  expect(sheet()).toBeNull();
  expect(askBackHandlers()).toBe(false);
  await goBack();
  expect(sheet()).toBeTruthy();
  act(() => expect(askBackHandlers()).toBe(true));
  await waitFor(() => expect(sheet()).toBeNull());
});

test('for another member forms and lists close under the sign-in; what anybody may see opens anew', async () => {
  await start();
  await open('Notice');
  await open('MyCoupon');
  await open('LocationList', { title: '검색', filter: { srchwrd: '콩콩쌤' } });
  await open('CommunityArticleDetail', { ...article, article: { bbsSj: '첫 걸음마' } });
  await open('FindYelu');
  await open('CustomerService', { activeTab: 0 });
  await open('Login');
  act(() => beginAnew('member'));
  expect(names().slice(0, 6)).toEqual([
    'Root',
    'MainDrawer',
    'Notice',
    'LocationList',
    'CommunityArticleDetail',
    'Login',
  ]);
  await goBack();
  expect(navigationContainerRef.getCurrentRoute()).toMatchObject({ name: 'CommunityArticleDetail', params: article });
  expect(navigationContainerRef.getCurrentRoute()?.params).not.toHaveProperty('article');
  await goBack();
  expect(navigationContainerRef.getCurrentRoute()?.params).toEqual({});
});
