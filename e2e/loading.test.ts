import { open, press, waitForText } from './steps';
import { walk } from './walk';

walk('a screen whose code could not be fetched opens at the next try', async ({ page, address }) => {
  await page.route(/\/Shop-/, (route) => route.abort());
  await open(page, address, { at: '/Shop' });
  await waitForText(page, '화면을 열 수 없습니다.');
  await page.unroute(/\/Shop-/);
  await press(page, '다시 시도');
  await page.getByRole('heading', { name: '옐루몰' }).waitFor();
});
