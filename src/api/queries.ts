import type { QueryFilters } from '@tanstack/react-query';

import { withTimeout } from '@/base/withTimeout';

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
  | 'coupons'
  | 'souvenirs'
  /** Names, ages and photos of the member's children. */
  | 'children'
  | 'addresses'
  /** What the service knows about the member. */
  | 'member'
  /** To which messages the member has agreed. */
  | 'consents'
  | 'referrals'
  | 'questions'
  /** Which videos the member has marked with a heart. */
  | 'playlist'
  /** Articles and comments of the parents' board. */
  | 'articles'
  /** The same of the boards of classes, whose newest notice stands with the class. */
  | 'classArticles'
  /** Whose articles and comments the member doesn't want to see. */
  | 'blocked';

/** All that an order changes when it is paid or cancelled. */
export const orderEffects: Topic[] = ['cart', 'stock', 'places', 'orders', 'bookings', 'coupons'];

/**
 * The queries by their names, grouped as the files of their calls, each with what it shows of that. Whoever changes
 * something names the topic alone. The type check knows no other names: a new query has to say what it shows.
 */
const queries = {
  // auth
  ChildrenTerms: [],
  JoinTerms: [],
  UserGrade: ['member', 'orders'],
  UserInfo: ['member'],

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
  ClassPlaceMap: [],
  ClassesOfChild: ['bookings'],
  CurriculumList: [],
  DroperClassList: ['places'],
  DroperList: [],
  InstrctrInfo: ['reviews'],
  InstructorList: [],
  MyClassOrder: ['orders', 'children'],
  MyClassOrderList: ['orders', 'children'],
  MyFavotiteClass: [],
  MyFavotiteInstrctr: [],
  MyFavotitePlace: [],
  MyReivewDetail: ['reviews', 'children'],
  MyTeachingAisOrderInfo: ['bookings'],
  MyTeachingAisPaymentList: ['bookings', 'children'],
  PlaceClassDetail: ['reviews'],
  ReivewDetail: ['reviews'],
  ReservationDetail: ['places'],
  TeachingAisOrderInfo: [],
  TransferInstructors: [],
  YeluHomeInstrctr: [],
  getSouvenirList: ['souvenirs', 'children'],

  // common
  AlarmCount: [],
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
  'community/ClassArticleList': ['classArticles'],
  'community/article': ['articles', 'classArticles'],
  'community/articleList': ['articles'],

  // help
  TeacherQuestion: ['questions'],
  UserQuestion: ['questions'],
  faqList: [],

  // myClasses
  Attendence: [],
  MyClassInfoDetail: ['bookings', 'children', 'reviews', 'classArticles'],
  MyClassInfoTransfer: [],
  MyClassInfoTransferDetail: ['bookings'],
  MyClassQueryKey: ['bookings', 'children', 'reviews', 'classArticles'],
  MyReviewClassList: ['bookings', 'children', 'reviews'],
  getMyRegisterClassCheck: ['bookings'],
  getMyUnPaidList: ['bookings'],

  // mypage
  ClassTeachingAis: [],
  MissionQueryKey: [],
  MyCouponList: ['coupons'],
  UserAddress: ['addresses'],
  UserAlarm: ['consents'],
  UserChildren: ['children', 'bookings'],
  blockMemberList: ['blocked'],
  getMyInterestListCheck: [],
  recommendCodeList: ['referrals'],
  teacherList: [],

  // shop
  MyFavoriteProcuct: ['stock', 'hearts'],
  MyReviewProcuct: ['reviews'],
  MyReviewProcuctList: ['reviews'],
  MyShopOrder: ['orders', 'reviews'], // offer to review what has no review yet
  MyShopOrderList: ['orders', 'reviews'],
  ShopCartCount: ['cart'],
  ShopCartClassList: ['cart', 'places', 'children'],
  ShopCartDeliveryFee: [],
  ShopCartProductList: ['cart', 'stock'],
  ShopCategory1List: [],
  ShopCategory2List: [],
  ShopOrderSheet: [],
  ShopOrderSheetDeliveryFee: [],
  ShopProduct: ['stock', 'member'], // some are for the best grade alone
  ShopProductList: ['stock', 'hearts'],
  ShopProductListSearch: ['stock', 'hearts'],
  ShopProductReviewList: ['reviews'],
  shopCartClassCategoryList: ['cart'],

  // tube
  TubeDetail: [],
  TubeHearts: ['playlist'],
  TubePickList: [], // keeps what was taken out until it is opened anew: so that can be undone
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

const showing = (topics: Iterable<Topic>): QueryFilters => {
  const names = queriesOf(...topics);
  return { predicate: ({ queryKey: [name] }) => names.includes(name) };
};

let due: { topics: Set<Topic>; asked: Promise<void> } | undefined;

/**
 * For whoever learns that these have changed: every query that shows them asks anew, once for all that is said at the
 * same moment. Resolves when open screens show it.
 */
export async function invalidate(...topics: Topic[]) {
  due ??= { topics: new Set(), asked: new Promise((start) => setTimeout(start)).then(askAnew) };
  topics.forEach((topic) => due!.topics.add(topic));
  await due.asked;
  // Joins what is under way, and waits for nothing that others have named.
  await queryClient.refetchQueries({ ...showing(topics), type: 'active' }, { cancelRefetch: false });
}

function askAnew() {
  const filters = showing(due!.topics);
  due = undefined;
  // Else a first load that is still under way would count as the new one, though it was asked for before.
  for (const query of queryClient.getQueryCache().findAll({ ...filters, type: 'active', fetchStatus: 'fetching' }))
    if (query.state.data === undefined && !query.isStatic()) void query.cancel({ silent: true });
  void queryClient.invalidateQueries(filters);
}

/** Nobody should wait longer for what a change has led to. */
const LONGEST_WAIT = 2000;
let shown: Promise<void> = Promise.resolve();

/**
 * Around a call that changes something. Whatever shows it asks anew as soon as the call has ended, well or not: after a
 * failure nobody knows what the service has done.
 */
export const invalidateAfter = <Answer>(call: Promise<Answer>, ...topics: Topic[]) =>
  call.finally(() => void (shown = withTimeout(invalidate(...topics), LONGEST_WAIT)));

/** Resolves when open screens show the latest change, or should have. */
export const untilShown = () => shown;
