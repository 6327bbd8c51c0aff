import type { ChildRow, ClassReviewRow, EnrolmentRow, FeeRow, ResveSttus, SouvenirRow, TransferRow } from '../classes';
import { itemInCycle, day, daysFromNow, format, parseDay, weekday, upTo } from '../helpers';

import { picture } from './pictures';

const at = (days: number) => format(daysFromNow(days), 'yyyy-MM-ddTHH:mm:ss');
const shown = (days: number) => format(daysFromNow(days), 'yyyy.MM.dd');

const child = (
  chldrnNo: number,
  mberNo: number,
  chldrnNm: string,
  sexdstn: 'M' | 'F',
  years: number,
  hasPhoto = false,
): ChildRow => ({
  chldrnNo,
  mberNo,
  chldrnNm,
  brthdy: day(-Math.round(years * 365.25) - 40),
  sexdstn,
  imageList: hasPhoto ? [picture(`child-${chldrnNo}`, 'square')] : [],
  useAt: 'Y',
});

export const children = (): ChildRow[] => [
  child(501, 1001, '김하준', 'M', 4),
  child(502, 1001, '김서아', 'F', 3, true),
  child(503, 1001, '김도윤', 'M', 6),
  child(504, 1001, '김지우', 'F', 2),
  child(505, 1001, '김이준', 'M', 1),
  child(511, 1004, '박시우', 'M', 3),
  child(512, 1008, '이온유', 'F', 4),
  child(513, 1009, '강다온', 'F', 5),
];

const enrolment = (
  resveId: number,
  classNo: number,
  days: number,
  resveSttus: ResveSttus = 'RE01',
  more: Partial<EnrolmentRow> = {},
): EnrolmentRow => ({
  resveId,
  mberNo: 1001,
  chldrnNos: [501],
  classNo,
  schdulNo: classNo * 10 + 1,
  resveSttus,
  chldrnRemark: '',
  registDt: at(days),
  trnsfrAt: 'N',
  atend: [],
  ...more,
});

/** The last five Mondays: one absence, one day off, and three attended lessons. */
function attendance(): EnrolmentRow['atend'] {
  const mondays = upTo(35)
    .map((n) => day(-n))
    .filter((date) => weekday(parseDay(date)) === '월')
    .reverse();
  return mondays.map((classDe, i) => ({ classDe, rstdeAt: i === 1 ? 'Y' : 'N', atendAt: i > 1 ? 'Y' : 'N' }));
}

export const enrolments = (): EnrolmentRow[] => [
  ...[8101, 8102, 8103, 8104, 8105].map((classNo, i) =>
    enrolment(3001 + i, classNo, i ? -42 : -10, 'RE01', { trnsfrAt: classNo === 8102 ? 'Y' : 'N' }),
  ),
  enrolment(3006, 8201, -10, 'RE01', { orderId: 'C00005' }),
  enrolment(3007, 7011, -35, 'RE01', { orderId: 'C00006', atend: attendance() }),
  enrolment(3008, 8106, -182, 'RE05', { chldrnNos: [501, 503, 504] }),
  enrolment(3009, 8107, -42, 'RE04'),
  enrolment(3010, 8108, -42),
  enrolment(3011, 8109, -42),
  enrolment(3012, 8110, -42, 'RE01', { mberNo: 1004, chldrnNos: [511], trnsfrAt: 'Y' }),
  ...[8111, 8112, 8113, 8114].map((classNo, i) => enrolment(3021 + i, classNo, -87, 'RE05')),
  enrolment(3025, 8115, -182, 'RE05'),
  enrolment(3026, 8116, -382, 'RE05'),
  enrolment(3031, 7012, -1, 'RE01', { orderId: 'C00001' }),
  enrolment(3032, 7013, -1, 'RE01', { orderId: 'C00001' }),
  enrolment(3033, 8202, -2, 'RE01', { orderId: 'C00002' }),
  enrolment(3034, 7010, -4, 'RE01', { orderId: 'C00003' }),
  enrolment(3035, 7014, -6, 'RE01', { orderId: 'C00004' }),
  enrolment(3036, 7015, -6, 'RE03', { orderId: 'C00004' }),
  enrolment(3037, 7016, -150, 'RE05', { orderId: 'C00007' }),
  enrolment(3101, 8105, -42, 'RE01', { mberNo: 1008, chldrnNos: [512] }),
  ...upTo(45).map((n) =>
    enrolment(3200 + n, 8300 + n, -42 - n, n <= 25 ? 'RE01' : 'RE05', {
      mberNo: 1009,
      chldrnNos: n === 1 ? [] : [513],
    }),
  ),
];

const fee = (resveId: number, days: number, more: Partial<FeeRow> = {}): FeeRow => ({
  orderId: `T${resveId}`,
  resveId,
  registDt: at(days),
  cancelPosblAt: 'N',
  ...more,
});
const asked = (canclCode: string, canclMssage = ''): Partial<FeeRow> => ({
  canclCode,
  canclMssage,
  canclRqestDt: at(-4),
});

export const fees = (): FeeRow[] => [
  fee(3001, -10),
  fee(3002, -20, { resveSttus: 'RE01' }),
  fee(3003, -20, { resveSttus: 'RE01' }),
  fee(3004, -20, { resveSttus: 'RE01' }),
  fee(3005, -20, { resveSttus: 'RE01', cancelPosblAt: 'Y' }),
  fee(3008, -150),
  fee(3009, -20),
  fee(3010, -20),
  fee(3011, -20),
  fee(3012, -20, { resveSttus: 'RE01' }),
  fee(3021, -20, { resveSttus: 'RE03', ...asked('TCC01') }),
  fee(3022, -20, { resveSttus: 'RE07', ...asked('TCC03', '아이가 수업을 바꾸고 싶어 해요.') }),
  fee(3023, -20, { resveSttus: 'RE04', ...asked('TCC02'), refndPc: 35_000 }),
  fee(3024, -20, { resveSttus: 'RE04', ...asked('TCC02'), refndPc: 20_000 }),
  fee(3025, -150, { resveSttus: 'RE08', ...asked('TCC04'), canclRqestDt: at(-140) }),
  fee(3026, -330, { resveSttus: 'RE01' }),
  fee(3101, -20, { resveSttus: 'RE01' }),
  fee(3201, -20),
];

const toNext = (classNo: number, from: number, to: number): TransferRow => ({
  chldrnNo: 501,
  bfchgClassNo: classNo,
  bfchgSchdulNo: classNo * 10 + 1,
  bfchgInstrctrNo: from,
  aftchClassNo: classNo + 1,
  aftchSchdulNo: (classNo + 1) * 10 + 1,
  aftchInstrctrNo: to,
});

export const transfers = (): TransferRow[] => [
  { ...toNext(8103, 207, 208), progrsStts: 'TRN04' },
  toNext(8104, 208, 209),
];

export const souvenirs = (): SouvenirRow[] => [
  { chldrnNo: 501, classSvenrCd: 'CSV001', classNo: 8106, instrctrNo: 210, schdulNo: 81061, reqDate: shown(-90) },
];

const texts = [
  '아이가 수업 내내 웃었어요. 다음 주를 손꼽아 기다려요.',
  '선생님이 다정하셔서 낯가리던 아이도 금방 적응했어요.',
  '교구가 깨끗하고 종류가 많아 지루할 틈이 없었어요.',
  '공간이 넓고 안전해서 마음 놓고 놀았어요.',
];
const options = (...ids: number[]) => ids.map((id) => ({ codeId: String(id) }));

const review = (reviewNo: number, mberNo: number, days: number, more: Partial<ClassReviewRow>): ClassReviewRow => ({
  reviewNo,
  mberNo,
  bcncNo: 107,
  reviewScore: reviewNo % 2 ? 10 : 8,
  reviewCn: itemInCycle(texts, reviewNo),
  reviewOptList: options(1 + (reviewNo % 4), 5 + (reviewNo % 4)),
  reviewImageList: [],
  registDt: shown(days),
  useAt: 'Y',
  ...more,
});
const answer = { mngrReviewCn: '소중한 후기 감사합니다. 다음 시간에도 즐겁게 만나요!', mngrRegistDt: shown(-1) };
const photos = (reviewNo: number, count: number) => ({
  reviewImageList: upTo(count).map((n) => picture(`review-${reviewNo}-${n}`, n % 2 ? 'landscape' : 'portrait')),
});

export function classReviews(): ClassReviewRow[] {
  const writers = [1004, ...upTo(10).map((n) => 1100 + n)];
  const special: Record<number, Partial<ClassReviewRow>> = {
    4020: { mngrRegistDt: shown(-3) },
    4022: { reviewOptList: [] },
    4023: { reviewOptList: options(1, 2, 3, 4, 5, 6, 7, 8), ...photos(4023, 5), ...answer },
  };
  return [
    ...upTo(25).map((n) =>
      review(4000 + n, itemInCycle(writers, n - 1), n > 23 ? -60 : n - 25, {
        bcncNo: n > 23 ? 102 : 101,
        instrctrNo: 201,
        ...special[4000 + n],
      }),
    ),
    review(4101, 1001, -3, {
      resveId: 3005,
      instrctrNo: 209,
      reviewOptList: options(1, 2, 3, 4, 5),
      ...photos(4101, 3),
      ...answer,
    }),
    review(4102, 1001, -90, { resveId: 3008, instrctrNo: 210, ...photos(4102, 1) }),
    review(4103, 1001, -4, { resveId: 3021, instrctrNo: 207 }),
    ...upTo(12).map((n) =>
      review(4200 + n, 1009, -n, {
        resveId: 3200 + n,
        ...(n === 1 ? {} : { instrctrNo: 210 }),
        ...(n === 12 ? { reviewOptList: options(99) } : {}),
      }),
    ),
  ];
}
