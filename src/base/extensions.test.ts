import { deepCopy, isEqual, toQueryString } from './extensions';

const day = (text: string) => text.dateFromFormat('yyyyMMdd');

test.each([
  ['20220301', 'yyyyMMdd', 'yyyy.MM.dd(E)', '2022.03.01(화)'],
  ['202403151430', 'yyyyMMddHHmm', 'HH', '14'],
  ['202403151430', 'yyyyMMddHHmm', 'yyyy.MM.dd. 오후 HH:mm', '2024.03.15. 오후 14:30'],
  ['2024-03-05 09:08:07', 'yyyy-MM-dd HH:mm:ss', 'yyyy년 MM월 dd일 HHmmss', '2024년 03월 05일 090807'],
  ['20230230', 'yyyyMMdd', 'yyyy.MM.dd', ''],
  ['2023', 'yyyyMMdd', 'yyyy.MM.dd', ''],
  ['', 'yyyyMMdd', 'yyyy.MM.dd', ''],
])('%s read as %s and written as %s', (text, from, to, expected) => {
  expect(text.changeFormat(from, to)).toBe(expected);
});

test('a date without a time means its midnight, so today does not come after now', () => {
  expect(day('20240315').getTime()).toBe(new Date(2024, 2, 15).getTime());
  expect(day(new Date().format('yyyyMMdd')).isAfter(new Date())).toBe(false);
  expect(day('20240316').isAfter(day('20240315'))).toBe(true);
  expect(day('20240315').isAfter(day('20240315'))).toBe(false);
});

test.each([
  ['20240301', 'd', -1, '20240229'],
  ['20230301', 'd', -1, '20230228'],
  ['20240101', 'm', -1, '20231201'],
  ['20240131', 'm', 1, '20240229'],
] as const)('%s moved by %s %i', (from, unit, amount, expected) => {
  const date = day(from);
  expect(date.add(unit, amount)).toBe(date);
  expect(date.format('yyyyMMdd')).toBe(expected);
});

test('a later version gives a greater number', () => {
  const versions = ['0.9', '1.0.0', '1.0.1', '1.9.9', '1.10.0', '1.10.0.2', '2.0', '10.0.0'];
  const numbers = versions.map((version) => version.versionToNumber());
  expect(numbers).toEqual([...new Set(numbers)].sort((a, b) => a - b));
  expect('1.2'.versionToNumber()).toBe('1.2.0'.versionToNumber());
});

test('texts are cut to a length and lose their indentation', () => {
  expect('가나다라'.trunc(2)).toBe('가나');
  expect('가나'.trunc(5)).toBe('가나');
  expect('좋아요😀'.trunc(4)).toBe('좋아요');
  expect(
    `
    첫째
      둘째
  `.literalText(),
  ).toBe('첫째\n  둘째');
});

test.each([
  [0, '0'],
  [999, '999'],
  [12000, '12,000'],
  [1000000, '1,000,000'],
  [-1234.5678, '-1,234.5678'],
])('%d with commas', (number, text) => {
  expect(number.commaFormat()).toBe(text);
});

test('numbers as texts and texts as numbers', () => {
  expect([(5).zf(2), (123).zf(2)]).toEqual(['05', '123']);
  expect([(295_000).hhmmss(true), (295_999).hhmmss(), (3_725_000).hhmmss(true)]).toEqual([
    '04:55',
    '00:04:55',
    '01:02:05',
  ]);
  expect(['37.5665', '09', 12].map(Number.parseNumber)).toEqual([37.5665, 9, 12]);
  expect([undefined, null, '', '역삼'].map(Number.parseNumber)).toEqual([NaN, NaN, NaN, NaN]);
});

test('lists are split, picked from, joined and reduced', () => {
  const list = [1, 2, 3, 4, 5, 6, 7, 8];
  expect(list.split(3)).toEqual([
    [1, 2, 3],
    [4, 5, 6],
    [7, 8],
  ]);
  expect([].split(3)).toEqual([]);
  expect([list.first(), list.last(), [].first(), [].last()]).toEqual([1, 8, undefined, undefined]);
  expect([list.limit(0, 10), list.limit(0, 5)]).toEqual([list, [1, 2, 3, 4, 5]]);
  expect(['수업', '후기', '좋아요'].joinArray((key) => key)).toEqual(['수업', 1, '후기', 2, '좋아요']);
  expect([{ sms: 'Y' }, { push: 'N' }].reduceObject<object>((all, one) => ({ ...all, ...one }))).toEqual({
    sms: 'Y',
    push: 'N',
  });
  expect([1, 2].multiply(2)).toEqual([1, 2, 1, 2]);
  expect(list.shuffle().sort()).toEqual(list);
  expect(list).toContain(list.IamLucky());
  expect(Array.create(3, (index) => index * 2)).toEqual([0, 2, 4]);
  expect([Math.mid(0, 5, 10), Math.mid(0, -5, 10), Math.mid(0, 15, 10)]).toEqual([5, 0, 10]);
});

test('a `for ... in` loop over a list does not meet the helpers', () => {
  const met = [];
  for (const key in ['하나']) met.push(key);
  expect(met).toEqual(['0']);
});

test('a query string contains the values of the record, encoded', () => {
  expect(toQueryString({ amt: 1000, payMethod: 'CARD', goodsName: '물감 & 붓', memo: '', no: undefined })).toBe(
    `?amt=1000&payMethod=CARD&goodsName=${encodeURIComponent('물감 & 붓')}&memo=`,
  );
});

test('records are compared by all members, or only by the named ones', () => {
  const address = { adresNo: 1, adres1: '서울', adres2: '2층' };
  expect(isEqual(address, { ...address, adresNo: 2 })).toBe(false);
  expect(isEqual(address, { ...address, adresNo: 2 }, ['adres1', 'adres2'])).toBe(true);
  expect(isEqual({ areas: ['서울'], from: day('20240301') }, { areas: ['서울'], from: day('20240301') })).toBe(true);
  expect(isEqual({ areas: ['서울'] }, { areas: ['서울', '부산'] })).toBe(false);
  expect(isEqual({ from: day('20240301') }, { from: day('20240302') })).toBe(false);
  expect(isEqual({ name: '' }, { name: '', age: undefined })).toBe(true);
  expect(isEqual(address, undefined)).toBe(false);
});

test('a change of a deep copy leaves its source as it is', () => {
  const source = [{ child: { name: '서연', born: day('20200301') } }];
  const copy = deepCopy(source);
  expect(copy).toEqual(source);
  copy[0]!.child.born.add('d', 1);
  copy[0]!.child.name = '도윤';
  expect(source).toEqual([{ child: { name: '서연', born: day('20200301') } }]);
});
