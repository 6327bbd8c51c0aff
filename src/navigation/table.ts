import type { MainRoutes, PlaceChooserRoutes, RootRoutes, RouteName, SignInRoutes, TabRoutes } from './routes';

export type RouteEntry = {
  /** How a link writes it, with its parameters after colons. Nothing else can be opened by an address or stand in it. */
  path?: string;
  parse?: Record<string, (text: string) => unknown>;
  /**
   * For members: a guest is asked to sign in before a link opens it, and on the screen if she gets there in another way.
   * A text: only before links that begin so.
   */
  members?: true | string;
  /** Links open it for everybody; a guest is asked to sign in on the screen. */
  asksGuests?: true;
  /**
   * Stays open when the sign-in ends: whatever somebody types or chooses there must not be lost. It closes when another
   * member signs in. Undisturbed: nobody is asked to sign in there either, as while paying.
   */
  stays: boolean | 'undisturbed';
  /** Holds more than a few typed words, or how a payment ended: what comes from outside doesn't close it. */
  form?: true;
  /** Shows what another screen hands it. Without that it is blank, or tells of an order that isn't there. */
  handedOn?: true;
};

const withNumbers = (path: string, ...names: string[]) => ({
  path,
  parse: Object.fromEntries(names.map((name) => [name, Number])),
});

const pairs = (text: string) =>
  Object.fromEntries(
    text.split('&').map((piece) => {
      const [name, value] = piece.split('=');
      return [name, value];
    }),
  );

export const tabs = {
  Home: { path: 'Home', stays: false },
  TubeYelu: { path: 'TubeYelu/:categoryName?', stays: false },
  Location: { path: 'Location', stays: false },
  MyYelu: { path: 'MyYelu', members: true, stays: false },
} satisfies Record<keyof TabRoutes, RouteEntry>;

export const main = {
  MainDrawer: { stays: false },
  MainTab: { stays: false },

  Login: { path: 'Login', stays: 'undisturbed' },
  UserInfoManagement: { path: 'UserInfoManagement', members: true, stays: false },
  ChangeNickName: { members: true, stays: true },
  ChangePhoneNumber: { members: true, stays: true },
  ChangePassword: { members: true, stays: true },
  SettingApp: { path: 'SettingApp', stays: false },
  Alarm: { path: 'Alarm', asksGuests: true, stays: false },
  Withdrawal: { members: true, stays: true },
  ManageBlockUser: { members: true, stays: false },
  RecommendCodeSave: { members: true, stays: true },
  ChangeBirthDay: { members: true, stays: true },

  FindYelu: { stays: true },
  SearchLocation: { stays: true },
  LocationList: { path: 'LocationList/:title?/:filter?', parse: { filter: pairs }, stays: true },
  LocationDetail: { path: 'LocationDetail/:bcncNo', stays: false },
  InstructorDetail: { path: 'InstructorDetail/:instrctrNo', stays: false },
  AccountCategoryDetail: { stays: false },
  AddressManagement: { path: 'AddressManagement', members: true, stays: false },
  AddressRegisterNModify: { members: true, stays: true, form: true },

  DroperCategoryDetail: { stays: false },
  DroperReservationDetail: { stays: false },
  ReservationStepMain: { stays: true, form: true },
  ReservationSelectDate: { stays: true, handedOn: true },
  ReservationSelectTeacher: { stays: true, handedOn: true },
  ReservationSelectChildren: { members: true, stays: true, handedOn: true },
  ReservationStepLast: { stays: true, handedOn: true },
  ChildrenManagement: { path: 'ChildrenManagement', members: true, stays: false },
  ChildrenRegisterNModify: { members: true, stays: true, form: true },
  ClassRegister: { path: 'ClassRegister/:classNo', members: true, stays: true },

  Shop: { path: 'Shop/:categoryName?', stays: false },
  ShopProductDetail: { path: 'ShopProductDetail/:prductId', stays: false },
  ShopProductSearch: { stays: true },
  ShopCart: { path: 'ShopCart', members: true, stays: true },

  ShopOrderSheet: { stays: true, form: true, handedOn: true },
  ShopOrderFinish: { stays: 'undisturbed', form: true, handedOn: true },
  ClassOrderSheet: { members: true, stays: true, form: true, handedOn: true },
  MyShopOrder: { path: 'MyShopOrder', members: true, stays: false },
  MyShopOrderDetail: { path: 'MyShopOrderDetail/:orderId', members: true, stays: false },
  MyShopOrderCancel: { members: true, stays: true, form: true, handedOn: true },
  MyClassOrder: { path: 'MyClassOrder', members: true, stays: false },
  MyClassOrderDetail: { path: 'MyClassOrderDetail/:orderId', members: true, stays: false },
  MyClassOrderCancel: { members: true, stays: true, form: true, handedOn: true },

  TubePick: { path: 'TubePick', members: true, stays: false },
  TubeSearch: { stays: true },
  TubePlayer: { path: 'TubePlayer/:tubeNo', stays: false },

  YeluMission: { path: 'YeluMission', members: true, stays: false },
  Event: { path: 'Event', stays: false },
  EventDetail: { ...withNumbers('EventDetail/:eventNo', 'eventNo'), stays: false },
  EventVote: { stays: true },

  NoticeDetail: { ...withNumbers('NoticeDetail/:noticeNo', 'noticeNo'), stays: false },
  MyFavorite: { path: 'MyFavorite', members: true, stays: false },
  MyCoupon: { path: 'MyCoupon', members: true, stays: false },
  YeluPick: { path: 'YeluPick', members: 'YeluPick', stays: false },
  MyClassInfo: { path: 'MyClassInfo', members: true, stays: false },
  MyClassInfoDetail: { members: true, stays: false },

  ShopProductReviewWrite: { members: true, stays: true, form: true },
  MyReviewWrite: { members: true, stays: true, form: true },
  MyReviewProduct: { path: 'MyReviewProduct', members: true, stays: false },
  MyReviewClass: { path: 'MyReviewClass', members: true, stays: false },

  Community: { path: 'Community', stays: false },
  CommunityArticleDetail: {
    ...withNumbers('CommunityArticleDetail/:bbsNo/:type/:classNo?/:schdulNo?', 'bbsNo', 'classNo', 'schdulNo'),
    stays: true,
  },
  CommunityArticleWrite: { members: true, stays: true, form: true },
  ClassCommunity: { members: true, stays: false },

  TeachingAisPayment: { members: true, stays: true, form: true, handedOn: true },
  MyTeachingAisOrder: { path: 'MyTeachingAisOrder', members: true, stays: false },
  MyTeachingAisOrderCancel: { members: true, stays: true, form: true },
  MyTeachingAisOrderCancelDetail: { members: true, stays: false },
  Souvenir: { members: true, stays: true },
  ClassChange: { members: true, stays: true, handedOn: true },
  ClassChangeDetail: { members: true, stays: false, handedOn: true },

  Notice: { path: 'Notice', stays: false },
  OneOnOneQuestionHistory: { path: 'OneOnOneQuestionHistory', members: true, stays: false },
  TeacherQuestion: {
    ...withNumbers('TeacherQuestion/:activeTab', 'activeTab'),
    members: true,
    stays: true,
    form: true,
  },
  Introduction: { path: 'Introduction', stays: false },
  PartnerShip: { path: 'PartnerShip', stays: true, form: true },
  OpenSourceLicenses: { stays: false },
} satisfies Record<keyof MainRoutes, RouteEntry>;

export const root = {
  Root: { stays: false },
  Published: { stays: false },
  Samples: { stays: false },
  TubeParentLock: { stays: false },
  ShopProductReviewDetail: { stays: false, handedOn: true },
  CommunityWriteFind: { stays: false },
  MemberShipGuide: { stays: false },
  ShopOrderSheetCouponList: { stays: true, handedOn: true },
  ClassOrderSheetCouponList: { stays: true, handedOn: true },
  ShopPayment: { stays: 'undisturbed', handedOn: true },
  SearchDroperClassFilter: { stays: true },
  ClassCurriculumListPopup: { stays: false },
  EmptyTeacherPopup: { stays: false },
  SelectQuestionTeacher: { members: true, stays: false },
  ReviewDetailPopup: { stays: false },
  MyReviewDetailPopup: { members: true, stays: false },
  MediaViewer: { stays: false, handedOn: true },
  AgreeTerms: { stays: false, handedOn: true },
  PostCodeModal: { stays: true },
  WebViewModal: { stays: false, handedOn: true },
  MyReviewProductDetail: { members: true, stays: false },
  AttendenceStatPopup: { members: true, stays: false, handedOn: true },
  CommunityImageDetail: { stays: false, handedOn: true },
  Tutorial: { stays: false },
  CompanyInfo: { stays: false },
  CustomerService: {
    ...withNumbers('CustomerService/:activeTab', 'activeTab'),
    members: 'CustomerService/1',
    stays: true,
    form: true,
  },
  ImageDetail: { stays: false, handedOn: true },
  ImageZoomViewer: { stays: false, handedOn: true },
} satisfies Record<keyof RootRoutes, RouteEntry>;

const signIn = {
  LoginMain: { stays: 'undisturbed' },
  FindId: { stays: 'undisturbed', form: true },
  FindPw: { stays: 'undisturbed', form: true },
  FindComplete: { stays: 'undisturbed' },
  LoginPage: { stays: 'undisturbed' },
  Join: { stays: 'undisturbed' },
  JoinNormal: { stays: 'undisturbed', form: true },
  JoinSns: { stays: 'undisturbed', form: true },
  TermsUpdate: { stays: 'undisturbed' },
  JoinComplete: { stays: 'undisturbed' },
} satisfies Record<keyof SignInRoutes, RouteEntry>;

const placeChooser = {
  CommunityWriteFindArea: { stays: false },
  CommunityWriteFindClass: { stays: false },
  CommunityWriteFindTeacher: { stays: false },
} satisfies Record<keyof PlaceChooserRoutes, RouteEntry>;

/** What holds for every route, by the navigator that it stands in. A new route needs its line here. */
export const routeTable: Record<RouteName, RouteEntry> = { ...tabs, ...main, ...root, ...signIn, ...placeChooser };

/** For a name from outside, which may be no route's. */
export const entryOf = (name: string): RouteEntry | undefined =>
  Object.hasOwn(routeTable, name) ? routeTable[name as RouteName] : undefined;
