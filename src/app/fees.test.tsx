import { screen, waitFor } from '@testing-library/react-native';

import { calls, confirm, control, current, open, press, start } from './testing';

const fee = { children: { chldrnNo: 501, chldrnNm: '김하준' }, classInfo: { classNo: 8101 }, schdulNo: 81011 };

test('without an amount there is nothing to pay', async () => {
  await start('parent');
  const tmprClassList = [{ classNm: '옐루챔프 1단계' }];
  await control('next', {
    path: '/v1/ylclass/order-sheet-droper-info',
    body: { tmprNo: 1, orderId: '1', tmprClassList },
  });
  await open('TeachingAisPayment', fee);
  await screen.findByText('옐루챔프 1단계');
  await press('0원 결제하기');
  await confirm('주문 정보를 확인할 수 없습니다.');
  expect(current()).toBe('TeachingAisPayment');
});

test('a fee that was paid on another phone: says so, and the history asks anew', async () => {
  await start('parent');
  await open('MyTeachingAisOrder');
  await waitFor(async () => expect(await calls('my-tchaid-order-list')).not.toHaveLength(0));
  const before = (await calls('my-tchaid-order-list')).length;
  await control('patch', { table: 'fees', key: 'T3001', values: { resveSttus: 'RE01' } });
  await open('TeachingAisPayment', fee);
  await confirm('이미 결제된 교구비입니다.');
  await waitFor(() => expect(current()).toBe('MyTeachingAisOrder'));
  await waitFor(async () => expect((await calls('my-tchaid-order-list')).length).toBeGreaterThan(before));
});
