import '@/base/extensions';

import { directionsUrl } from './directions';
import { readFilter } from './locationFilter';
import { filterOf, selectionOf, toggleType } from './placeTypes';
import { scheduleOf } from './classTimes';
import { isNear, shortAddress, toStandard } from './standardAddress';

test.each([
  ['', 'EX01', 'EX01'],
  ['EX01', 'EX01', ''],
  ['EX02,EX01', 'EX03', 'EX02,EX01,EX03'],
  ['EX02,EX01', '', ''],
  ['EX01,EX02,EX03,EX04,EX05', 'EX06', ''],
])('with the types "%s" chosen, a press on "%s" leaves "%s"', (before, pressed, after) => {
  const placeTypes = toggleType(selectionOf({ placeTy: before }).placeTypes, pressed);
  expect(filterOf({ placeTypes, reserveTypes: [] })).toEqual({ placeTy: after, resveTy: '' });
});

test.each([
  [{ latitude: 37.4929, longitude: 126.92 }, true],
  [{ latitude: 37.4931, longitude: 126.92 }, false],
  [{ latitude: 37.492, longitude: 126.924 }, false],
  [{ latitude: 0, longitude: 126.92 }, false],
  [undefined, false],
])('the map at %j still shows the right places: %s', (centre, expected) => {
  expect(isNear(centre, { latitude: 37.49, longitude: 126.92 })).toBe(expected);
});

const address = {
  adresNo: 1,
  adresNm: '',
  adres1: '서울 관악구 신림로 10',
  la: 37.5,
  lo: 127,
  reprsntAt: 'Y',
} as const;

test('a saved address gets the coordinates of the map, and a short name', () => {
  expect(toStandard(address)).toMatchObject({ latitude: 37.5, longitude: 127 });
  expect(toStandard({ ...address, latitude: 0, longitude: 126 })).toMatchObject({ latitude: 37.5, longitude: 126 });
  expect([shortAddress(address), shortAddress(undefined)]).toEqual(['관악구 신림로 10', '']);
});

test('directions start at the address or at the phone, never at the place itself', () => {
  const place = { la: 37.49, lo: 126.92, latitude: 37.49, longitude: 126.92 };
  expect(directionsUrl(place, toStandard(address))).toBe('kakaomap://route?sp=37.5,127&ep=37.49,126.92&by=CAR');
  const alone = 'kakaomap://route?ep=37.49,126.92&by=CAR';
  expect(directionsUrl({ ...place, la: 0, lo: 0 })).toBe(alone);
  expect(directionsUrl(place, toStandard({ ...address, la: 37.49, lo: 126.92 }))).toBe(alone);
});

test('a "+" in a link stands for a space', () => {
  expect(readFilter({ srchTy: 'S', srchwrd: '옐루옐루+PLUS', placeTy: 'EX01' })).toEqual({
    srchTy: 'S',
    srchwrd: '옐루옐루 PLUS',
    placeTy: 'EX01',
  });
});

test.each([
  [{ classBeginDe: '20270104', classEndDe: '20270329' }, '2027.01.04 ~ 2027.03.29'],
  [{ classDe: '20270104' }, '2027.01.04'],
  [{}, ''],
])('the days of a class %j', (days, expected) => {
  expect(scheduleOf({ ...days, classDay: '월', beginTime: '', endTime: '', classTmeNm: '' })).toBe(expected);
});
