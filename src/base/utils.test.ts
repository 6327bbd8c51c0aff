import {
  FirstAreaNameShorten,
  formatAMPM,
  getExtensionOfFilename,
  getValidatedFileNMessageList,
  secondsToTimeFormat,
  TimeAgo,
  YesNo,
} from './utils';

test('only the texts Y and YES mean yes', () => {
  expect(['Y', 'YES'].every(YesNo)).toBe(true);
  expect(['N', 'NO', 'y', '', undefined, null, true, 1].some(YesNo)).toBe(false);
});

test.each([
  [0, false, '00:00'],
  [59.9, false, '00:59'],
  [65, true, '00:01:05'],
  [3600, false, '01:00:00'],
  [360_000, false, '100:00:00'],
  [-65, false, '-01:05'],
  [-0.5, false, '-00:01'],
])('%d seconds', (seconds, forceHour, text) => {
  expect(secondsToTimeFormat(seconds, forceHour)).toBe(text);
});

test.each([
  [-300, '방금'],
  [59, '방금'],
  [60, '1분전'],
  [3599, '59분전'],
  [3600, '1시간전'],
  [86_400, '1일전'],
  [29 * 86_400, '29일전'],
  [30 * 86_400, '2024-02-14'],
])('%d seconds ago', (seconds, text) => {
  const now = new Date(2024, 2, 15, 12, 0, 0).getTime();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(TimeAgo(new Date(now - seconds * 1000).format('yyyy-MM-dd HH:mm:ss'))).toBe(text);
  jest.restoreAllMocks();
});

test('a missing or unreadable time gives an empty text', () => {
  expect([TimeAgo(''), TimeAgo(undefined), TimeAgo('어제')]).toEqual(['', '', '']);
});

test.each([
  [9, 5, ['오전 9:05', '오전', 9, '05']],
  [13, 30, ['오후 1:30', '오후', 1, '30']],
  [0, 0, ['오전 12:00', '오전', 12, '00']],
  [12, 5, ['오후 12:05', '오후', 12, '05']],
])('%d:%d on the twelve-hour clock', (hour, minute, parts) => {
  expect(formatAMPM(hour, minute)).toEqual(parts);
});

test.each([
  ['서울특별시 강남구', '서울 강남구'],
  ['경상남도 창원시', '경남 창원시'],
  ['전라북도', '전북'],
  ['세종특별자치시', '세종'],
  ['제주특별자치도', '제주'],
  ['부산광역시 해운대구', '부산 해운대구'],
  ['경기도 성남시', '경기 성남시'],
  ['', ''],
  [undefined, undefined],
])('%s is shortened', (name, short) => {
  expect(FirstAreaNameShorten(name)).toBe(short);
});

test('the extension of a file name', () => {
  expect(['a.B.PDF', 'readme'].map(getExtensionOfFilename)).toEqual(['pdf', '']);
});

describe('newly picked files', () => {
  const MB = 1024 * 1024;
  const png = { mime: 'image/png', size: 2 * MB };
  const gif = { type: 'image/gif', size: 2 * MB };

  test.each([
    ['fit', [[png, gif], 13], 2, []],
    ['are too many', [[png, png, png, png], 12], 0, ['최대 15개까지 첨부 가능합니다.']],
    ['have a wrong type', [[png, gif], 0, 15, undefined, 0, ['JPEG', 'PNG']], 0, ['JPEG, PNG만 첨부 가능합니다.']],
    ['include one without a type', [[{ size: 1 }], 0, 15, undefined, 0, ['abc']], 0, ['abc만 첨부 가능합니다.']],
    ['include a too big one', [[png], 0, 15, 100, 0, undefined, 1], 0, ['건당 최대 1MB까지 등록 가능합니다.']],
    ['are too big together', [[png, png], 0, 15, 10, 7 * MB], 0, ['최대 10MB까지 등록 가능합니다.']],
    ['exactly reach the limit', [[png, png], 0, 15, 10, 6 * MB], 2, []],
    [
      'are too many and too big together',
      [[png], 15, 15, 10, 11 * MB],
      0,
      ['최대 15개까지 첨부 가능합니다.', '최대 10MB까지 등록 가능합니다.'],
    ],
  ] as [string, Parameters<typeof getValidatedFileNMessageList>, number, string[]][])(
    '%s',
    (_, given, accepted, messages) => {
      const [files, told] = getValidatedFileNMessageList(...given);
      expect(files).toHaveLength(accepted);
      expect(told).toEqual(messages);
    },
  );
});
