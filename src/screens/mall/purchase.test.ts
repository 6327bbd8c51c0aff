import type { ProductOption, ProductRecord } from '@/api/shop';

import { orderBounds, canBuy, choose, firstChoice, totalOf } from './purchase';

const option = (optnId: number, members: Partial<ProductOption> = {}): ProductOption => ({
  optnId,
  optnNm: `${optnId}`,
  aditPc: 0,
  sleSttsCode: 'SL01',
  ...members,
});
const [a, b] = [option(1), option(2, { aditPc: 1000 })];
const product = (members: Partial<ProductRecord>) =>
  ({ sttsCode: 'ST01', purchsPc: 10000, invntryQy: 10, optionList: [a, b], ...members }) as ProductRecord;

test.each<[string, Partial<ProductRecord>, boolean]>([
  ['free for all', { gradAt: 'Y' }, true],
  ['without a restriction', {}, true],
  ['stopped', { sttsCode: 'ST02', sleUrl: 'https://example.com' }, false],
  ['sold elsewhere', { sleUrl: 'https://example.com', optionList: [], gradAt: 'N' }, true],
  ['without options', { optionList: [] }, false],
  ['for premium members, asked by a normal one', { gradAt: 'N', applcGradCode: 'AP02' }, false],
  ['for premium members, asked by one', { gradAt: 'N', applcGradCode: 'AP03' }, true],
  ['for premium members, asked by a guest', { gradAt: 'N' }, false],
])('a product %s: %j can be bought: %s', (_, members, expected) => {
  expect(canBuy(product(members))).toBe(expected);
});

test.each([
  // least, most, stock, chosen at the start
  [2, 5, 3, [2]],
  [undefined, undefined, 1, [1]],
  [2, 5, 1, []],
  [2, 1, 9, []],
  [1, 5, undefined, []],
])(
  'a single option with bounds %s to %s and stock %s starts with %j',
  (mummOrderQy, mxmmOrderQy, invntryQy, counts) => {
    const single = product({ optionList: [a], mummOrderQy, mxmmOrderQy, invntryQy });
    expect(firstChoice(single).map((chosen) => chosen.count)).toEqual(counts);
    expect(firstChoice({ ...single, optionList: [a, b] })).toEqual([]);
  },
);

const NO_STOCK = '재고가 없습니다.';
test.each([
  // least, most, stock; options chosen one after the other; counts, last refusal
  [2, 99, 3, [a, b], [2], NO_STOCK],
  [2, 99, 3, [a, a], [2], NO_STOCK],
  [1, 3, 10, [a, a, a, b], [3], '최대 구매수량을 초과하였습니다. 최대 구매수량 3개'],
  [1, 2, 2, [a, a, a], [2], NO_STOCK],
  [2, undefined, 10, [a, b, a], [3, 2], undefined],
])('least %s, most %s, stock %s: choosing %j', (mummOrderQy, mxmmOrderQy, invntryQy, presses, counts, refusal) => {
  const bounded = product({ mummOrderQy, mxmmOrderQy, invntryQy });
  let choice: ReturnType<typeof choose> = { options: [] };
  for (const press of presses) choice = choose(bounded, choice.options, press);
  expect(choice.options.map((chosen) => chosen.count)).toEqual(counts);
  expect(choice.refusal).toBe(refusal);
  expect(orderBounds(bounded, choice.options).stockLeft).toBeGreaterThanOrEqual(0);
});

test('the total is the sum of the rows, also of a single option with a surcharge', () => {
  const rows = [
    { ...a, count: 1 },
    { ...b, count: 2 },
  ];
  expect(totalOf(product({}), rows)).toBe(32000);
  expect(totalOf(product({ optionList: [b] }), [{ ...b, count: 2 }])).toBe(22000);
});
