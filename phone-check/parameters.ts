import type { HomeDateAnswer } from '../src/api/booking';
import type {
  ClassOrderRecord,
  ClassOrderSheetInfo,
  ClassPlaceDetailRecord,
  ClassReviewRecord,
} from '../src/api/classes';
import type { MallReviewRecord, ProductOrderRecord, ProductOrderSheetInfo, ProductRecord } from '../src/api/shop';
import type { AddressRecord, ChildRecord, PagedList } from '../src/api/types';
import type { RouteName, RouteParams } from '../src/navigation/routes';

/** Requests something from the service as the signed-in member. */
type Ask = <Body>(path: string, members?: object) => Promise<Body>;
/** Routes that need parameters must have some here; for others they are optional. */
type Needed = { [Name in RouteName as undefined extends RouteParams[Name] ? never : Name]: RouteParams[Name] };
export type Parameters = Needed & Partial<RouteParams>;

/** The parameters to open each screen with, like those that other screens pass. */
export async function parametersFor(ask: Ask): Promise<Parameters> {
  const [first] = (await ask<PagedList<ProductOrderRecord>>('/v1/mypage/myOrderProduct-list')).list;
  const [classOrder] = (await ask<PagedList<ClassOrderRecord>>('/v1/mypage/my-class-order-list')).list;
  const product = await ask<ProductRecord>('/v1/shop/permitProduct-one?prductId=1001');
  const place = await ask<ClassPlaceDetailRecord>('/v1/ylsearch/class-place-detail?bcncNo=101');
  const reviews = await ask<{ pagelist: PagedList<ClassReviewRecord> }>('/v1/mypage/my-class-review-list-new?exstAt=N');
  const selectedItems = [{ prductId: 1001, orderQy: 1, optionList: [{ optnId: 10011 }] }];
  const productSheet = await ask<ProductOrderSheetInfo>('/v1/shop/orderSheet-info', [
    { prductId: 1001, orderQy: 1, optnId: 10011 },
  ]);
  const classItems = [{ classNo: 7001, chldrnNo: 501, chldrnRemark: '', tchaidAt: 'N' as const }];
  const classSheet = await ask<ClassOrderSheetInfo>('/v1/ylclass/order-sheet-droper-info', classItems);

  const written = await ask<{ pagelist: PagedList<MallReviewRecord> }>(
    '/v1/shop/permitProductReview-list?prductId=1001',
  );
  const children = await ask<ChildRecord[]>('/v1/chldrn/list');
  const [addressInfo] = await ask<AddressRecord[]>('/v1/adres/list');
  const instrctrInfo = place.instrctrList?.[0];

  const { imageList = [] } = product;
  const [image] = imageList;
  const myClass = { chldrnNo: 501, classNo: 8101, classTy1: 'CL01', resveId: 3001, schdulNo: 81011 };
  const paid = { amt: 26500, goodsCnt: 1, goodsName: '교구', payMethod: 'CARD' as const };
  const area = { areaCode: '1162010100', area: '관악구', fullArea: '서울 관악구' };
  const home = { step: 1, addressInfo, instrctrInfo };
  const free = await ask<HomeDateAnswer>(`/v1/ylhome/home-resve-dt?homeAreaCode=${addressInfo!.areaCode}`);
  const { ylHomeCnt: resveCnt, ylHomeResvePosblDtList: days } = free.ylHomeDtList!.at(-1)!;
  const dated = {
    ...home,
    step: 2,
    dateInfo: { resveCnt, resveBeginDe: days!.at(-1)!.ylHomeResveDt, resveTime: '10' },
  };

  return {
    SearchLocation: { standardAddress: addressInfo },
    LocationDetail: { bcncNo: 101 },
    InstructorDetail: { instrctrNo: 201 },
    AccountCategoryDetail: { categoryInfo: { ...place.classCategoryList![0]!, bcncNo: 101, bplcTy1: place.bplcTy1 } },

    DroperCategoryDetail: { bcncNo: 102 },
    DroperReservationDetail: { bcncNo: 102, classNo: 7001 },
    ReservationSelectDate: home,
    ReservationSelectTeacher: dated,
    ReservationSelectChildren: dated,
    ReservationStepLast: { ...dated, step: 3, childrenInfos: children.slice(0, 2) },
    SearchDroperClassFilter: {},
    ClassCurriculumListPopup: { instrctrNo: 201 },
    AttendenceStatPopup: { chldrnNo: 501, classNo: 7011 },

    ShopProductDetail: { prductId: 1001 },
    ShopOrderSheet: { selectedItems },
    ShopOrderFinish: { orderId: first!.orderId },
    ShopOrderSheetCouponList: { productList: productSheet.tmprProductList },
    ShopPayment: {
      paymentInfo: { ...paid, orderTy: 'P', tmprNo: productSheet.tmprNo, orderId: productSheet.orderId },
    },
    ClassOrderSheet: { selectedItems: classItems },
    ClassOrderSheetCouponList: { classList: classSheet.tmprClassList },
    MyShopOrderDetail: { orderId: first!.orderId },
    MyShopOrderCancel: { orderInfo: first! },
    MyClassOrderDetail: { orderId: classOrder!.orderId },
    MyClassOrderCancel: { orderInfo: classOrder! },

    TubePlayer: { tubeNo: 1 },
    EventDetail: { eventNo: 60 },
    EventVote: { eventNo: 60 },
    NoticeDetail: { noticeNo: 1 },
    MyClassInfoDetail: myClass,

    ShopProductReviewDetail: { review: written.pagelist.list[0] },
    ShopProductReviewWrite: { product, fromMall: true },
    MyReviewWrite: { classInfo: reviews.pagelist.list[0]! },
    ReviewDetailPopup: { reviewNo: 4023 },
    MyReviewDetailPopup: { reviewNo: 4101 },
    MyReviewProductDetail: { reviewNo: 5001 },

    CommunityArticleDetail: { bbsNo: 2415 },
    ClassCommunity: { classNo: 8101, schdulNo: 81011, bcncNm: '신림 문화센터' },
    CommunityWriteFindClass: { area },
    CommunityWriteFindTeacher: { area, classInfo: { code: 107, name: '센터', fullName: '센터', address: '서울' } },

    TeachingAisPayment: {
      children: children.find(({ chldrnNo }) => chldrnNo === 501)!,
      classInfo: { classNo: 8101 },
      schdulNo: 81011,
    },
    MyTeachingAisOrderCancel: { orderId: 'T3005' },
    MyTeachingAisOrderCancelDetail: { orderId: 'T3021' },
    Souvenir: {},
    ClassChange: { ...myClass, classNo: 8102, resveId: 3002, schdulNo: 81021 },
    ClassChangeDetail: { chldrnNo: 501, classNo: 8103, schdulNo: 81031 },

    MediaViewer: { medias: imageList, media: image },
    AgreeTerms: { termsList: [{ agreeSj: '약관', agreeDc: '<p>내용</p>' }] },
    WebViewModal: { source: { uri: 'http://localhost:4000/page/terms' }, title: '안내' },
    CommunityImageDetail: {
      article: { bbsImsges: imageList, bbsTy: 'BT01' },
      image: image!,
      images: imageList,
      specificCategory: true,
    },
    ImageDetail: { imageList },
    ImageZoomViewer: { imageList, image: image!.fileUrl },
  };
}
