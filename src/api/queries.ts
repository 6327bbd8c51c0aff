import type { QueryFilters } from '@tanstack/react-query';

import { withTimeout } from '@/base/withTimeout';

import { queryClient } from './queryClient';

/** Data that several queries show. When a screen or another parent changes them, all these queries are out of date. */
export type Topic =
  /** How many pieces of a product are left. */
  | 'stock'
  /** Hearts of products in lists, which have to match those on the product pages. */
  | 'hearts'
  /** Reviews of products and classes. */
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
  /** The kinds of messages that the member has agreed to. */
  | 'consents'
  | 'referrals'
  | 'questions'
  /** Which videos the member has marked with a heart. */
  | 'playlist'
  /** Articles and comments of the parents' board. */
  | 'articles'
  /** Articles and comments of the classes' own boards. The card of a class shows its newest notice. */
  | 'classArticles'
  /** The people whose articles and comments the member doesn't want to see. */
  | 'blocked';

/** Everything that changes when an order is paid or cancelled. */
export const orderEffects: Topic[] = ['cart', 'stock', 'places', 'orders', 'bookings', 'coupons'];

/**
 * All queries by name, each with the topics that it shows, grouped by the files of their calls. Code that changes
 * something only names the topic. The type check refuses names that are missing here, so each new query gets its line.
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
  getMyUnPaidList: ['bookings', 'children'],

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
  MyShopOrder: ['orders', 'reviews'], // they offer to review products that have no review yet
  MyShopOrderList: ['orders', 'reviews'],
  ShopCartCount: ['cart'],
  ShopCartClassList: ['cart', 'places', 'children'],
  ShopCartDeliveryFee: [],
  ShopCartProductList: ['cart', 'stock'],
  ShopCategory1List: [],
  ShopCategory2List: [],
  ShopOrderSheet: [],
  ShopOrderSheetDeliveryFee: [],
  ShopProduct: ['stock', 'member'], // some products are sold only to members of the best grade
  ShopProductList: ['stock', 'hearts'],
  ShopProductListSearch: ['stock', 'hearts'],
  ShopProductReviewList: ['reviews'],
  shopCartClassCategoryList: ['cart'],

  // tube
  TubeDetail: [],
  TubeHearts: ['playlist'],
  TubePickList: [], // a removed video stays until the list is opened again, so that the parent can put it back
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

const queriesShowing = (topics: Iterable<Topic>): QueryFilters => {
  const names = queriesOf(...topics);
  return { predicate: ({ queryKey: [name] }) => names.includes(name) };
};

let scheduled: { topics: Set<Topic>; started: Promise<void> } | undefined;

/**
 * Reloads every query that shows these topics, once for all calls of the same moment. Resolves when open screens show
 * the new data.
 */
export async function invalidate(...topics: Topic[]) {
  scheduled ??= { topics: new Set(), started: new Promise((start) => setTimeout(start)).then(invalidateScheduled) };
  topics.forEach((topic) => scheduled!.topics.add(topic));
  await scheduled.started;
  // Waits for the reloads that have just started, but not for those of other callers' topics.
  await queryClient.refetchQueries({ ...queriesShowing(topics), type: 'active' }, { cancelRefetch: false });
}

function invalidateScheduled() {
  const filters = queriesShowing(scheduled!.topics);
  scheduled = undefined;
  // Otherwise a first load that began before the change, and is still running, would count as the reload.
  for (const query of queryClient.getQueryCache().findAll({ ...filters, type: 'active', fetchStatus: 'fetching' }))
    if (query.state.data === undefined && !query.isStatic()) void query.cancel({ silent: true });
  void queryClient.invalidateQueries(filters);
}

/** How long a parent waits at most for the reloads after a change. */
const RELOAD_TIMEOUT = 2000;
let latestReload: Promise<void> = Promise.resolve();

/**
 * Wraps a call that changes something: when it has ended, every query that shows these topics is reloaded. Also after a
 * failure, because the service may have made the change all the same.
 */
export const invalidateAfter = <Answer>(call: Promise<Answer>, ...topics: Topic[]) =>
  call.finally(() => void (latestReload = withTimeout(invalidate(...topics), RELOAD_TIMEOUT)));

/** Resolves when open screens show the latest change, or after the timeout. */
export const untilShown = () => latestReload;
