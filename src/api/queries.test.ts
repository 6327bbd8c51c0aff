import { readdirSync, readFileSync } from 'node:fs';

import { QueryObserver } from '@tanstack/react-query';

import { queriesOf, invalidate, invalidateAfter, untilShown, type Topic } from './queries';
import { queryClient } from './queryClient';

const wait = (time = 0) => new Promise((resolve) => setTimeout(resolve, time));

/** A screen that shows the cart. Its loads are answered by hand. */
function openCart() {
  const answers: ((count: number) => void)[] = [];
  const cart = new QueryObserver<number>(queryClient, {
    queryKey: ['ShopCartProductList'], // shows stock, too
    queryFn: () => new Promise((resolve) => answers.push(resolve)),
  });
  const close = cart.subscribe(() => undefined);
  return { answers, close, shown: () => cart.getCurrentResult().data };
}
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('changes of the same moment cause a single reload, also when a change seemed to fail', async () => {
  const { answers, close, shown } = openCart();
  answers[0]!(1);
  await wait();
  const lost = invalidateAfter(Promise.reject(new Error('lost')), 'cart');
  await expect(lost).rejects.toThrow('lost');
  const renewed = invalidate('stock');
  await wait(10);
  expect(answers).toHaveLength(2);
  answers[1]!(2);
  await renewed;
  expect(shown()).toBe(2);
  close();
});

test('waiting for the reload of one topic does not mean waiting for another', async () => {
  const { answers, close } = openCart();
  answers[0]!(1);
  await wait();
  void invalidate('cart');
  await invalidate('member');
  expect(answers).toHaveLength(2); // the second one is never answered
  close();
});

test('a reload that hangs holds up the screens for two seconds only, counted from the change', async () => {
  jest.useFakeTimers();
  const { close } = openCart();
  const isOverAfter = async (time: number) => {
    let isOver = false;
    void untilShown().then(() => (isOver = true));
    await jest.advanceTimersByTimeAsync(time);
    return isOver;
  };
  await invalidateAfter(Promise.resolve(), 'cart');
  expect([await isOverAfter(1999), await isOverAfter(1)]).toEqual([false, true]);
  close();
});

test.each(['the first load', 'a later load'])(
  '%s that began before a change does not overwrite the new data',
  async (which) => {
    const { answers, close, shown } = openCart();
    if (which === 'a later load') {
      answers.pop()!(0);
      await wait();
      void invalidate('cart');
      await wait(10);
    }
    void invalidateAfter(Promise.resolve(), 'cart');
    await wait(10);
    const [old, newer] = answers;
    newer!(2);
    await wait();
    old!(1);
    await wait();
    expect([shown(), answers.length]).toEqual([2, 2]);
    close();
  },
);

test('every name in the table is used by a query, and every topic is shown by one', () => {
  const table = readFileSync('src/api/queries.ts', 'utf8');
  const found = (pattern: RegExp) => [...table.matchAll(pattern)].map(([, name]) => name!);
  const names = found(/^ {2}'?([\w/]+)'?: \[/gm);
  const topics = found(/^ {2}\| '(\w+)'/gm) as Topic[];
  const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !file.endsWith('queries.ts'))
    .map((file) => readFileSync(`src/${file}`, 'utf8'))
    .join();
  expect(Math.min(names.length, topics.length)).toBeGreaterThan(0);
  expect(names.filter((name) => !new RegExp(`['"]${name}['"]`).test(code))).toEqual([]);
  expect(topics.filter((topic) => queriesOf(topic).length === 0)).toEqual([]);
});
