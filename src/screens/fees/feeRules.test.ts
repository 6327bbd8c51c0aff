import { buyerName, cancellation, feeAction } from './feeRules';
import { daysOf, slotAt, teachersAt, timesOf } from './transfer';

// prettier-ignore
test.each([
  [undefined, '수업종료', 'N', '결제불가',              undefined],
  ['RE01',    '수업종료', 'Y', '결제불가',              undefined],
  [undefined, '결제필요', 'N', '결제하기',              'payment'],
  ['',        '',         'Y', '결제하기',              'payment'],
  ['RE01',    '',         'Y', '결제 취소 접수',        'request'],
  ['RE01',    '',         'N', '결제완료',              undefined],
  ['RE03',    '',         'N', '결제 취소 접수 확인중', 'detail'],
  ['RE07',    '',         'N', '결제 취소 접수 확인중', 'detail'],
  ['RE04',    '',         'N', '취소완료',              'detail'],
  ['RE08',    '',         'N', '취소불가',              'detail'],
  ['RE99',    '',         'Y', '',                      undefined],
] as const)('a fee in state %s, "%s", cancellable %s: "%s"', (resveSttus, resveSttusNm, cancelPosblAt, label, opens) => {
  expect(feeAction({ resveSttus, resveSttusNm, cancelPosblAt })).toMatchObject({ label });
  expect(feeAction({ resveSttus, resveSttusNm, cancelPosblAt }).opens).toBe(opens);
});

// prettier-ignore
test.each([
  ['RE03', undefined, '결제 취소 접수 확인 중', 'isUnderWay'],
  ['RE07', undefined, '결제 취소 접수 확인 중', 'isUnderWay'],
  ['RE04', 35_000,    '취소 완료',              'isUnderWay isRefunded'],
  ['RE04', 20_000,    '부분 취소',              'isUnderWay isRefunded'],
  ['RE08', undefined, '취소 불가',              'isRefused'],
  ['RE01', undefined, '',                       ''],
])('a cancellation in state %s with a refund of %s: "%s"', (resveSttus, refndPc, state, shown) => {
  const { state: text, ...flags } = cancellation({ resveSttus, refndPc, purchsPc: 35_000 });
  const set = Object.entries(flags).flatMap(([name, on]) => (on ? [name] : []));
  expect([text, set.sort()]).toEqual([state, shown.split(' ').filter(Boolean).sort()]);
});

test.each([
  ['하늘맘', '김옐루', '하늘맘'],
  ['sky_mom 2', '김옐루', 'skymom2'],
  ['ㅏ😀-', '김옐루', 'ㅏ😀'],
  ['!? _', '김옐루', ''],
  ['', '김옐루', '김옐루'],
  [undefined, undefined, ''],
])('the buyer with the nickname "%s" and the name "%s" is "%s"', (mberNcnm, mberNm, name) =>
  expect(buyerName({ mberNcnm, mberNm })).toBe(name),
);

test('finds the weekdays, times and teachers to which a fee can move', () => {
  const slot = (classDay: string, beginTime: string, classNo: number) => ({
    classDay,
    beginTime,
    classNo,
    schdulNo: classNo * 10,
  });
  const sky = {
    name: '하늘',
    instrctrTimeList: [slot('월', '10:00', 1), slot(' 월', '14:00', 2), slot('수', '10:00', 3)],
  };
  const sea = { name: '바다', instrctrTimeList: [slot('일', '', 4), slot('월', '09:30', 5), slot('월', '10:00', 6)] };
  const all = [sky, sea];
  expect(daysOf(all)).toEqual(['일요일', '월요일', '수요일']);
  expect(timesOf(all, '월요일')).toEqual(['09:30', '10:00', '14:00']);
  expect(timesOf(all, '일요일')).toEqual([]);
  expect(teachersAt(all, '월요일', '10:00')).toEqual(all);
  expect(teachersAt(all, '월요일', '14:00')).toEqual([sky]);
  expect(slotAt(sky, '수요일', '10:00')).toMatchObject({ classNo: 3 });
  expect(slotAt(sea, '수요일', '10:00')).toBeUndefined();
});
