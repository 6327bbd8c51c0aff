import { queryClient } from './queryClient';

/** What one screen, or another parent, changes and several queries show. */
export type Topic =
  /** How many pieces of a product are left. */
  | 'stock'
  /** Hearts of products in lists, which follow the product's own page. */
  | 'hearts'
  /** What parents say of products, and the own reviews of products and classes. */
  | 'reviews'
  | 'cart'
  /** Free places of classes, and free hours of teachers. */
  | 'places'
  | 'orders'
  /** Which classes the member's children have, and what is to be paid for them. */
  | 'bookings'
  | 'coupons';

/**
 * The queries by their names, grouped as the files of their calls, each with what it shows of that. Whoever changes
 * something names the topic alone. The type check knows no other names: a new query has to say what it shows.
 */
const queries = {
  // auth
  ChildrenTerms: [],
  JoinTerms: [],

  // booking
  YeluHomeDateList: ['places'],
  YeluHomeInstrctrList: ['places'],
  YeluHomePrice: [],

  // classes
  CenterPlaceList: [],
  ClassHomeOrderInfo: [],
  ClassList: [],
  ClassOrderInfo: [],
  ClassPlaceList: [],
  ClassesOfChild: [],
  CurriculumList: [],
  DroperClassList: ['places'],
  DroperList: [],
  InstrctrInfo: [],
  InstructorList: [],
  MyClassOrder: ['orders'],
  MyClassOrderList: ['orders'],
  MyFavotiteClass: [],
  MyFavotiteInstrctr: [],
  MyFavotitePlace: [],
  MyReivewDetail: [],
  MyTeachingAisOrderInfo: ['bookings'],
  MyTeachingAisPaymentList: ['bookings'],
  PlaceClassDetail: [],
  ReivewDetail: [],
  ReservationDetail: ['places'],
  TeachingAisOrderInfo: [],
  TransferInstructors: [],
  YeluHomeInstrctr: [],
  getSouvenirList: [],

  // common
  AlarmList: [],
  AppVersion: [],
  BannerList: [],
  CommonCode: [],
  EvenList: [],
  EventDetail: [],
  ExpsrCodeList: [],
  MainNotice: [],
  PosblPlaceCodeList: [],
  RecommendedKeywords: [],
  RecommendedKeywordsProduct: [],
  TubeRecommendedKeywords: [],
  YeluPickQueryKey: [],
  areaList1: [],
  areaList2: [],
  noticeDetail: [],
  noticeList: [],

  // community
  Instructors: [],
  PlaceList: [],
  'common/communityCategory': [],
  'community/ClassArticleList': [],
  'community/article': [],
  'community/articleList': [],

  // help
  TeacherQuestion: [],
  UserQuestion: [],
  faqList: [],

  // myClasses
  Attendence: [],
  MyClassInfoDetail: ['bookings'],
  MyClassInfoTransfer: [],
  MyClassInfoTransferDetail: [],
  MyClassQueryKey: ['bookings'],
  MyReviewClassList: ['bookings', 'reviews'],
  getMyRegisterClassCheck: ['bookings'],
  getMyUnPaidList: ['bookings'],

  // mypage
  ClassTeachingAis: [],
  MissionQueryKey: [],
  MyCouponList: ['coupons'],
  UserAddress: [],
  UserChildren: ['bookings'],
  blockMemberList: [],
  getMyInterestListCheck: [],
  recommendCodeList: [],
  teacherList: [],

  // shop
  MyFavoriteProcuct: ['stock', 'hearts'],
  MyReviewProcuct: [],
  MyReviewProcuctList: ['reviews'],
  MyShopOrder: ['orders', 'reviews'], // offer to review what has no review yet
  MyShopOrderList: ['orders', 'reviews'],
  ShopCartClassList: ['cart', 'places'],
  ShopCartDeliveryFee: [],
  ShopCartProductList: ['cart', 'stock'],
  ShopCategory1List: [],
  ShopCategory2List: [],
  ShopOrderSheet: [],
  ShopOrderSheetDeliveryFee: [],
  ShopProduct: ['stock'],
  ShopProductList: ['stock', 'hearts'],
  ShopProductListSearch: ['stock', 'hearts'],
  ShopProductReviewList: ['reviews'],
  shopCartClassCategoryList: ['cart'],

  // tube
  TubeDetail: [],
  TubePickList: [],
  TubeSearch: [],
  TubeSearchAutoComplete: [],
  TubeYeluList: [],
  TubeYeluMain: [],

  // the phone itself
  PhoneAddress: [],
} satisfies Record<string, Topic[]>;

export type QueryName = keyof typeof queries;
declare module '@tanstack/react-query' {
  interface Register {
    queryKey: readonly [QueryName, ...unknown[]];
  }
}

export const queriesOf = (...topics: Topic[]) =>
  (Object.entries(queries) as [QueryName, Topic[]][]).flatMap(([name, shown]) =>
    shown.some((topic) => topics.includes(topic)) ? name : [],
  );

/** For whoever has changed these, or learned that somebody did: every query that shows them asks anew. */
export function renew(...topics: Topic[]) {
  const names = queriesOf(...topics);
  return queryClient.invalidateQueries({ predicate: ({ queryKey: [name] }) => names.includes(name) });
}
