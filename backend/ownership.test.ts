import { ask, tokenOf } from './ask';
import type { CallName } from './calls';
import { day } from './data/helpers';
import { db, reset } from './data/tables';

const order = {
  orderId: 'P00001',
  orderTy: 'P',
  canclCode: 'CC1',
  canclMssage: '단순 변심',
  canclPc: 37_500,
  payId: 1,
};
const enrolment = { classNo: 8101, chldrnNo: 501, chldrnRemark: '', schdulNo: 81011 };
const home = { adres2: '', instrctrNo: 201, resveCnt: 1, resveTime: '14', chldrnNos: [501] };
const parcel = { orderNm: '박', orderMbtlnum: '010', recptNm: '박', recptMbtlnum: '010', zipNo: '1', adres1: '1' };
const review = { reviewScore: 10, reviewOptId: '1,3', reviewCn: '아이가 웃으면서 잘 놀았어요. 고맙습니다!' };
const transfer = {
  chldrnNo: 501,
  bfchgClassNo: 8102,
  bfchgSchdulNo: 81021,
  bfchgInstrctrNo: 206,
  aftchClassNo: 8101,
  aftchSchdulNo: 81012,
  aftchInstrctrNo: 206,
};

/** Requests with the ids of member 1001. */
const requests: [CallName, (tmprNo: number) => object][] = [
  ['POST /v1/certify/basket-upd', () => ({ basketNo: 1, orderQy: 2 })],
  ['POST /v1/certify/basket-save', () => [{ prductTy: 'C', classNo: 7001, chldrnNo: 501, chldrnRemark: '' }]],
  ['POST /v1/shop/deliveryAddress-save', (tmprNo) => [{ ...parcel, tmprNo, prtnrId: '100001' }]],
  ['POST /v1/shop/couponList-save', (tmprNo) => [{ tmprNo, tmprSn: 1, couponId: 'CP01' }]],
  ['POST /v1/ylclass/order-sheet-droper-info', () => [{ ...enrolment, classNo: 7001, tchaidAt: 'N' }]],
  ['POST /v1/ylclass/order-sheet-droper-info', () => [{ ...enrolment, tchaidAt: 'Y' }]],
  ['POST /v1/ylclass/order-sheet-home-info', () => ({ ...home, adresNo: 2, resveBeginDe: day(5) })],
  [
    'POST /v1/on/mber/class-stplat-setup',
    () => ({ chldrnNoList: [enrolment], stplatSvoList: [{ agreeManageNo: 51, agreeAt: 'Y' }] }),
  ],
  ['GET /v1/mypage/myOrderProduct-one', () => ({ orderId: 'P00001' })],
  ['GET /v1/mypage/my-class-order-detail', () => ({ orderId: 'C00001' })],
  ['POST /v1/mypage/myOrder-cancl', () => order],
  ['POST /v1/mypage/myOrder-cancl', () => ({ ...order, orderId: 'C00001', orderTy: 'C', canclPc: 160_000, payId: 17 })],
  ['POST /v1/chldrn/modify', () => ({ chldrnNo: 501, chldrnNm: '박', brthdy: '20230101', sexdstn: 'M' })],
  ['POST /v1/chldrn/delete', () => ({ chldrnNo: 502 })],
  ['GET /v1/mypage/my-class-detail', () => ({ resveId: 3001 })],
  ['GET /v1/mypage/my-class-atend', () => ({ chldrnNo: 501, classNo: 7011 })],
  ['POST /v1/mypage/my-class-review-save', () => ({ ...review, classNo: 8101, resveId: 3001, schdulNo: 81011 })],
  ['POST /v1/mypage/my-class-review-modify', () => ({ ...review, classNo: 8105, reviewNo: 4101 })],
  ['POST /v1/mypage/my-class-review-delete', () => ({ reviewNo: 4101 })],
  ['GET /v1/mypage/my-class-review-detail-new', () => ({ reviewNo: 4101 })],
  ['GET /v1/mypage/myReview-one', () => ({ reviewNo: 5001 })],
  ['POST /v1/shop/productReview-save', () => ({ ...review, prductId: 1013, orderId: 'P00002', orderSn: 3 })],
  ['POST /v1/shop/productReview-upd', () => ({ ...review, prductId: 1001, reviewNo: 5001 })],
  ['POST /v1/shop/productReview-del', () => ({ reviewNo: 5001 })],
  ['GET /v1/mypage/my-tchaid-order-detail', () => ({ orderId: 'T3005' })],
  ['GET /v1/mypage/my-tchaid-order-cancl', () => ({ orderId: 'T3005', canclCode: 'TCC01', canclMssage: '' })],
  ['POST /v1/mypage/my-tchaid-fee-transfer', () => transfer],
  ['GET /v1/mypage/my-tchaid-fee-transfer-detail', () => ({ chldrnNo: 501, classNo: 8103, schdulNo: 81031 })],
  ['GET /v1/mypage/my-recent-class-info', () => ({ chldrnNo: 501 })],
  [
    'POST /v1/mypage/my-class-svenr-save',
    () => ({ chldrnNo: 501, classNo: 8101, schdulNo: 81011, instrctrNo: 206, classSvenrCd: 'CSV002' }),
  ],
  ['POST /v1/my/classinfo-save', () => ({ ...enrolment, classNo: 8001, schdulNo: 80011 })],
  ['POST /v1/bbs/modify', () => ({ bbsNo: 2402, bbsCn: '새 글' })],
  ['POST /v1/bbs/delete', () => ({ bbsNo: 2461 })],
  ['POST /v1/class/bbs/modify', () => ({ bbsNo: 2503, bbsCn: '새 글' })],
  ['POST /v1/class/bbs/delete', () => ({ bbsNo: 2503 })],
  ['POST /v1/help/qna-modify', () => ({ qnaNo: 1, ctgryCode: 'ETC', qnaSj: '새 문의', qnaCn: '새 문의' })],
];

test.each(requests)('%s keeps one member out of the records of another', async (name, values) => {
  reset();
  const sheet = await ask(
    'POST /v1/shop/orderSheet-info',
    [{ prductId: 1001, optnId: 10011, orderQy: 1 }],
    tokenOf(1001),
  );
  const request = values((sheet.body as { tmprNo: number }).tmprNo);
  const stranger = tokenOf(1004);
  const before = JSON.stringify(db);
  expect(await ask(name, request, stranger)).toEqual({
    status: 400,
    code: 400,
    message: expect.stringMatching(/[가-힣]/),
  });
  expect(JSON.stringify(db)).toBe(before);
  expect(await ask(name, request, tokenOf(1001))).toMatchObject({ status: 200 });
});
