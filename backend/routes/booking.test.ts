import type { ClassOrderSheetInfo } from '@/api/classes';
import type { ClassCodeInfo } from '@/api/mypage';
import type { ChildRecord } from '@/api/types';

import { app } from '../app';
import { ask, tokenOf } from '../ask';
import type { CallName } from '../calls';
import { myClassRecord, unpaidEnrolments } from '../data/computed/enrolments';
import { day, find, nth } from '../data/helpers';
import { db, reset } from '../data/tables';

beforeEach(reset);

const member = (mberNo: number) => find(db.members, 'mberNo', mberNo)!;
const body = async <Body>(name: CallName, values: object, token = '') => {
  const answer = await ask(name, values, token);
  expect(answer).toMatchObject({ status: 200 });
  return answer.body as Body;
};

describe('centre classes', () => {
  const dotted = (days: number) => day(days).replace(/(....)(..)(..)/, '$1.$2.$3');
  test.each([
    ['nothing', {}, 45],
    ['weekdays', { srchDay: '화,일' }, 5],
    ['a word', { srchNm: '월요반' }, 1],
    ['a period', { srchBeginDe: dotted(-60), srchEndDe: dotted(-20) }, 2],
    ['an end date', { srchEndDe: dotted(-31) }, 1],
    ['hours', { srchBeginTime: '10:00', srchEndTime: '11:00' }, 45],
    ['hours without a class', { srchBeginTime: '01:00', srchEndTime: '10:00' }, 0],
  ])('are filtered by %s', async (_, filter, count) => {
    const query = { bcncNo: '102', bplcTy1: 'BP05', srchDay: '', srchNm: '', pageNum: '1', pageSize: '100', ...filter };
    expect(await body('GET /v1/ylsearch/droper-class-list', query)).toMatchObject({ list: { length: count } });
  });

  test('have a detail page with their teachers, only at their own centre', async () => {
    const detail = (bcncNo: string, classNo: string) =>
      ask('GET /v1/ylsearch/droper-class-detail', { bcncNo, classNo });
    expect((await detail('102', '7001')).body).toMatchObject({
      purchsPc: 100_000,
      classMberOverAt: 'N',
      pickAt: 'N',
      instrctrList: [{ instrctrNo: 201 }, { instrctrNo: 203 }],
    });
    expect((await detail('102', '7003')).body).toMatchObject({ classMberOverAt: 'Y', btnText: '접수마감' });
    expect((await detail('102', '7006')).body).toMatchObject({ instrctrList: [], classImageList: [] });
    expect((await detail('101', '7001')).code).toBe(400);
  });
});

test('home classes: dates, teachers, prices and the class of an hour', async () => {
  const area = { homeAreaCode: '1162010200' };
  const teachers = async (query: object) =>
    (await body<{ instrctrNo: number }[]>('GET /v1/ylhome/home-instrctr-list', { ...area, ...query })).map(
      ({ instrctrNo }) => instrctrNo,
    );
  expect(await body('GET /v1/ylhome/home-resve-dt', area)).toMatchObject({
    ylHomeCnts: [1, 4, 8],
    ylHomeDtList: [
      {
        ylHomeCnt: 1,
        ylHomeResvePosblDtList: { length: 6, 2: { ylHomeResveDt: day(3), ylHomeResveTime: [9, 10, 11, '14'] } },
      },
      {},
      {},
    ],
  });
  expect(await body('GET /v1/ylhome/home-resve-dt', { homeAreaCode: '4128010100' })).toMatchObject({ ylHomeCnts: [] });
  expect(await teachers({ srchwrd: '', selectTy: '' })).toEqual([201, 203]);
  expect(await teachers({ selectTy: 'D', resveCnt: '1', resveBeginDe: day(3), resveTime: '14' })).toEqual([201]);
  expect(await teachers({ selectTy: 'D', resveCnt: '1', resveBeginDe: day(4), resveTime: '14' })).toEqual([]);
  expect(await teachers({ srchwrd: '튼튼' })).toEqual([203]);
  for (const [homeChldrnCnt, homeTmeCnt, ylHomeResvePc] of [
    ['1', '4', 176_000],
    ['3', '1', 87_999],
    ['0', '0', 0],
  ]) {
    expect(await body('GET /v1/ylhome/home-resve-pc', { homeChldrnCnt, homeTmeCnt })).toEqual({ ylHomeResvePc });
  }
  const at = (resveTime: string) =>
    body('GET /v1/ylhome/home-find-class', { resveBeginDe: day(3), resveTime, instrctrNo: '201' });
  expect([await at('10'), await at('14'), await at('11')]).toEqual([
    { classNo: 8211 },
    { classNo: 8212 },
    { classNo: 0 },
  ]);
});

describe('children', () => {
  const token = () => tokenOf(1004);
  const form = (values: Record<string, string | File>) => {
    const data = new FormData();
    const agreed = JSON.stringify([{ agreeManageNo: 41, agreeAt: 'Y' }]);
    const all = {
      brthdy: '20230305',
      chldrnNm: '박하늘',
      chldrnNo: '0',
      sexdstn: 'F',
      stplatSvoList: agreed,
      ...values,
    };
    for (const [name, value] of Object.entries(all)) data.append(name, value);
    return data;
  };
  const photo = (name: string, type = 'image/png') => new File([name], name, { type });
  const list = () => body<ChildRecord[]>('GET /v1/chldrn/list', {}, token());

  test('are saved with a photo, changed and deleted', async () => {
    await body('POST /v1/chldrn/save', form({ images: photo('a.png') }), token());
    const children = await list();
    expect(children).toMatchObject([
      { chldrnNm: '박하늘', deleteAt: true, brthdy2: '03', imageList: { length: 1 } },
      { chldrnNm: '박시우' },
    ]);
    const child = nth(children, 0);
    const { fileNo, fileUrl } = nth(child.imageList, 0);
    expect(await (await app.request(fileUrl)).text()).toBe('a.png');
    expect(await body('GET /v1/mber/chldrn-stplat-list', {}, token())).toContainEqual(
      expect.objectContaining({ agreeManageNo: 41, agreeAt: 'Y' }),
    );

    const chldrnNo = String(child.chldrnNo);
    const delFileNoList = String(fileNo);
    await body('POST /v1/chldrn/modify', form({ chldrnNo, chldrnNm: '박바다', delFileNoList }), token());
    expect((await list())[0]).toMatchObject({ chldrnNm: '박바다', imageList: [] });

    const line = { prductTy: 'C', classNo: 7001, chldrnNo: child.chldrnNo, chldrnRemark: '' };
    await body('POST /v1/certify/basket-save', [line], token());
    await body('POST /v1/chldrn/delete', { chldrnNo }, token());
    expect(await list()).toHaveLength(1);
    expect(await body('GET /v1/certify/basket-list', { prductTy: 'C' }, token())).toMatchObject({ classCnt: 0 });
  });

  test('start with the answer to each term that was given last, for whichever child', async () => {
    const terms = () => body('GET /v1/mber/chldrn-stplat-list', {}, token());
    const answered = (agreeAt: string) => expect.objectContaining({ agreeManageNo: 42, agreeAt });
    const agree = (agreeAt: string) => ({ stplatSvoList: JSON.stringify([{ agreeManageNo: 42, agreeAt }]) });
    await body('POST /v1/chldrn/modify', form({ chldrnNo: '511', ...agree('N') }), token());
    await body('POST /v1/chldrn/save', form(agree('N')), token());
    expect(await terms()).toContainEqual(answered('N'));
    await body('POST /v1/chldrn/modify', form({ chldrnNo: '511', ...agree('Y') }), token());
    expect(await terms()).toContainEqual(answered('Y'));
  });

  test.each([
    ['without a name', { chldrnNm: ' ' }],
    ['with an impossible birth date', { brthdy: '20230230' }],
    ['with a birth date in the future', { brthdy: day(1) }],
    ['without the required consent', { stplatSvoList: '[{"agreeManageNo":41,"agreeAt":"N"}]' }],
    ['with broken consents', { stplatSvoList: '[{' }],
    ['with an HTML file as the photo', { images: photo('a.html', 'text/html') }],
    ['of another member', { chldrnNo: '501' }],
  ])('%s are refused', async (_, values) => {
    const before = JSON.stringify([db.children, db.files, db.consents]);
    const name = 'chldrnNo' in values ? 'POST /v1/chldrn/modify' : 'POST /v1/chldrn/save';
    expect(await ask(name, form(values), token())).toMatchObject({
      code: 400,
      message: expect.stringMatching(/[가-힣]/),
    });
    expect(JSON.stringify([db.children, db.files, db.consents])).toBe(before);
  });

  test('with a current class cannot be deleted', async () => {
    const remove = (chldrnNo: number) => ask('POST /v1/chldrn/delete', { chldrnNo }, tokenOf(1001));
    expect([(await remove(501)).code, (await remove(511)).code, (await remove(502)).status]).toEqual([400, 400, 200]);
  });
});

describe('registering by code', () => {
  const register = async (classNo: string, more: object = {}, mberNo = 1004) => {
    const token = tokenOf(mberNo);
    const answer = await ask('POST /v1/my/classinfo-get', { classNo }, token);
    if (!answer.body) return answer;
    const { classInfo, list, codeType = '', lrnMberNo } = answer.body as ClassCodeInfo;
    const own = nth(list, 0).instrctrTimeList!.find((slot) => slot.beginTime === classInfo.beginTime)!;
    const { bcncNo, instrctrNo, beginTime } = classInfo;
    const classDay = classInfo.classDay.trim();
    const request = {
      classNo,
      bcncNo,
      beginTime,
      chldrnNo: 511,
      classDay,
      codeType,
      instrctrNo,
      schdulNo: own.schdulNo,
    };
    const values = { ...request, lrnMberNo: codeType ? lrnMberNo : '', ...more };
    return ask('POST /v1/my/classinfo-save', values, token);
  };

  test('enrols the child, makes the parent a premium member, and creates a fee that she can pay', async () => {
    expect(await body('GET /v1/tchaid/tchaid-at-get', { classNo: '8001' }, tokenOf(1004))).toMatchObject({
      tchaidAt: 'Y',
      tchaidPc: 35_000,
    });
    expect((await register('8001')).status).toBe(200);
    const mother = member(1004);
    expect(mother.applcGradCode).toBe('AP03');
    const booked = nth(unpaidEnrolments(mother), 0);
    expect(myClassRecord(booked)).toMatchObject({ classNo: 8001, chldrnNm: '박시우', progrsStts: 'NEEDPAY' });
    expect(await register('8001')).toMatchObject({ code: 400, message: '이미 등록된 수업입니다.' });

    const item = { classNo: 8001, chldrnNo: 511, chldrnRemark: '', tchaidAt: 'Y', schdulNo: booked.schdulNo };
    const sheet = await body<ClassOrderSheetInfo>('POST /v1/ylclass/order-sheet-droper-info', [item], tokenOf(1004));
    const { tmprNo, orderId } = sheet;
    const order = JSON.stringify({ tmprNo, orderId, orderTy: 'T', amt: 35_000 });
    expect((await app.request('/api/page/smartroPayAprv', { method: 'POST', body: order })).status).toBe(200);
    expect(unpaidEnrolments(mother)).toEqual([]);
    expect(myClassRecord(booked).progrsStts).toBe('COMPTPAY');
  });

  test('a personal code registers one child, once', async () => {
    expect((await register('8003')).status).toBe(200);
    expect(await register('8003', { chldrnNo: 501 }, 1001)).toMatchObject({ message: '이미 사용된 수업코드입니다.' });
  });

  test.each([
    ['a code without a fee', '8002', {}, 200],
    ['a code for one slot', '8003', {}, 200],
    ['that code for another slot', '8003', { schdulNo: 80031 }, 400],
    ['that code of somebody else', '8003', { lrnMberNo: 78 }, 400],
    ['a code that is used up', '8004', {}, 400],
    ['a class that has no code', '8101', {}, 400],
    ["another member's child", '8001', { chldrnNo: 501 }, 400],
    ['a slot of another class', '8001', { schdulNo: 80021 }, 400],
  ])('%s', async (_, classNo, more, status) => {
    const before = db.enrolments.length;
    expect((await register(classNo, more)).status).toBe(status);
    expect(db.enrolments.length - before).toBe(status === 200 ? 1 : 0);
  });
});
