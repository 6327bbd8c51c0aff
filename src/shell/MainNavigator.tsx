import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { useDefaultNavigationHeader } from '@/components/header/useDefaultNavigationHeader';
import { stack } from '@/components/navigators/stack';
import { screensOf } from '@/components/navigators/screensOf';
import type { MainRoutes, RouteParams } from '@/navigation/routes';
import LoginNavigator from '@/screens/accounts/LoginNavigator';

import { MainDrawerNavigator } from './MainDrawerNavigator';
import { membersLayout } from './membersLayout';
import { accounts } from './screens/accounts';
import { booking } from './screens/booking';
import { children } from './screens/children';
import { checkout } from './screens/checkout';
import { community } from './screens/community';
import { fees } from './screens/fees';
import { finder } from './screens/finder';
import { help } from './screens/help';
import { home } from './screens/home';
import { mall } from './screens/mall';
import { mypage } from './screens/mypage';
import { review } from './screens/review';
import { tube } from './screens/tube';

const Stack = createNativeStackNavigator<RouteParams>();

/** For screens that draw their own header. */
const bare: NativeStackNavigationOptions = { headerShown: false };
/** For screens whose header shows no title. Screen readers and the browser's history still use `title`. */
const untitled: NativeStackNavigationOptions = { headerTitle: '' };

/** For `getId`: a link to another record opens a second screen, so that the open one and its input stay unchanged. */
const idFrom =
  (...names: string[]) =>
  ({ params = {} }: { params?: object }) =>
    names.map((name) => (params as Record<string, unknown>)[name]).join(' ');

/** For `getId` of screens that return an address: otherwise the screen that asks would close if one was open below. */
const idOfAsker = idFrom('onChosen');

const screens = screensOf<Omit<MainRoutes, 'MainTab'>>({
  MainDrawer: { component: MainDrawerNavigator, options: bare },

  Login: { component: LoginNavigator, options: { ...bare, title: '로그인', gestureEnabled: false } },
  UserInfoManagement: { component: accounts.UserInfoManagement, options: { title: '회원정보 수정' } },
  ChangeNickName: { component: accounts.ChangeNickName, options: { title: '닉네임 변경' } },
  ChangePhoneNumber: { component: accounts.ChangePhoneNumber, options: { title: '휴대폰 번호 변경' } },
  ChangePassword: { component: accounts.ChangePassword, options: { title: '비밀번호 변경' } },
  SettingApp: { component: accounts.SettingApp, options: { title: 'APP 환경설정' } },
  Alarm: { component: accounts.Alarm, options: { title: 'MY 알림' } },
  Withdrawal: { component: accounts.Withdrawal, options: { title: '회원 탈퇴' } },
  ManageBlockUser: { component: accounts.ManageBlockUser, options: { title: '차단 회원 관리' } },
  RecommendCodeSave: { component: accounts.RecommendCodeSave, options: { title: '추천 코드 등록' } },
  ChangeBirthDay: { component: accounts.ChangeBirthDay, options: { title: '생년월일 변경' } },

  FindYelu: { component: finder.FindYelu, options: { title: '주소 찾기' }, getId: idOfAsker },
  SearchLocation: { component: finder.SearchLocation, options: { title: '검색' } },
  LocationList: { component: finder.LocationList, options: { ...bare, title: '수업 장소' } },
  LocationDetail: {
    component: finder.LocationDetail,
    options: { ...untitled, title: '수업 장소' },
    getId: idFrom('bcncNo'),
  },
  InstructorDetail: {
    component: finder.InstructorDetail,
    options: { ...untitled, title: '선생님' },
    getId: idFrom('instrctrNo'),
  },
  AccountCategoryDetail: { component: finder.AccountCategoryDetail, options: { ...untitled, title: '수업 정보' } },
  AddressManagement: { component: finder.AddressManagement, options: { title: '주소 관리' }, getId: idOfAsker },
  AddressRegisterNModify: { component: finder.AddressRegisterNModify, options: { title: '주소 찾기' } },

  DroperCategoryDetail: {
    component: booking.DroperCategoryDetail,
    options: { title: '수업목록' },
    getId: idFrom('bcncNo'),
  },
  DroperReservationDetail: {
    component: booking.DroperReservationDetail,
    options: { title: '예약하기' },
    getId: idFrom('classNo'),
  },
  ReservationStepMain: { component: booking.ReservationStepMain, options: { title: '옐루홈 예약하기' } },
  ReservationSelectDate: { component: booking.ReservationSelectDate, options: { title: '옐루홈 예약하기' } },
  ReservationSelectTeacher: { component: booking.ReservationSelectTeacher, options: { title: '옐루홈 예약하기' } },
  ReservationSelectChildren: { component: booking.ReservationSelectChildren, options: { title: '옐루홈 예약하기' } },
  ReservationStepLast: { component: booking.ReservationStepLast, options: { title: '옐루홈 예약하기' } },
  ChildrenManagement: { component: children.ChildrenManagement, options: { title: '자녀 정보' } },
  ChildrenRegisterNModify: { component: children.ChildrenRegisterNModify, options: { title: '자녀 정보' } },
  ClassRegister: { component: booking.ClassRegister, options: { title: '수업등록' } },

  Shop: { component: mall.Shop, options: { ...bare, title: '옐루몰' } },
  ShopProductDetail: {
    component: mall.ShopProductDetail,
    options: { ...untitled, title: '제품 정보' },
    getId: idFrom('prductId'),
  },
  ShopProductSearch: { component: mall.ShopProductSearch, options: { ...bare, title: '제품 검색' } },
  ShopCart: { component: mall.ShopCart, options: { ...bare, title: '장바구니' } },

  ShopOrderSheet: { component: checkout.ShopOrderSheet, options: { title: '주문서' } },
  ShopOrderFinish: { component: checkout.ShopOrderFinish, options: { title: '주문서', headerLeft: () => null } },
  ClassOrderSheet: { component: checkout.ClassOrderSheet, options: { title: '주문서' } },
  MyShopOrder: { component: checkout.MyShopOrder, options: { title: '제품주문내역' } },
  MyShopOrderDetail: {
    component: checkout.MyShopOrderDetail,
    options: { title: '주문상세내역' },
    getId: idFrom('orderId'),
  },
  MyShopOrderCancel: { component: checkout.MyShopOrderCancel, options: { title: '주문 취소' } },
  MyClassOrder: { component: checkout.MyClassOrder, options: { title: '수업결제내역' } },
  MyClassOrderDetail: {
    component: checkout.MyClassOrderDetail,
    options: { title: '결제상세내역' },
    getId: idFrom('orderId'),
  },
  MyClassOrderCancel: { component: checkout.MyClassOrderCancel, options: { title: '주문 취소' } },

  TubePick: { component: tube.TubePick, options: { title: '내 플레이리스트' } },
  TubeSearch: { component: tube.TubeSearch, options: { ...bare, title: '영상 검색' } },
  TubePlayer: { component: tube.TubePlayer, options: { ...bare, title: '영상', animation: 'none' } },

  YeluMission: { component: home.YeluMission, options: { title: '옐루미션' } },
  Event: { component: home.Event, options: { ...bare, title: '이벤트' } },
  EventDetail: { component: home.EventDetail, options: { title: '이벤트' }, getId: idFrom('eventNo') },
  EventVote: { component: home.EventVote, options: { title: '이벤트 투표' } },

  NoticeDetail: { component: help.NoticeDetail, options: { title: '공지사항' }, getId: idFrom('noticeNo') },
  MyFavorite: { component: mypage.MyFavorite, options: { ...bare, title: 'MY 찜' } },
  MyCoupon: { component: mypage.MyCoupon, options: { title: '쿠폰함' } },
  YeluPick: { component: mypage.YeluPick, options: { title: '옐루픽' } },
  MyClassInfo: { component: mypage.MyClassInfo, options: { title: '내 수업정보' } },
  MyClassInfoDetail: {
    component: mypage.MyClassInfoDetail,
    options: { title: '수업 정보 상세' },
    getId: idFrom('chldrnNo', 'classNo', 'schdulNo'),
  },

  ShopProductReviewWrite: { component: review.ShopProductReviewWrite, options: { title: '리뷰 작성' } },
  MyReviewWrite: { component: review.MyReviewWrite, options: { title: '리뷰 작성' } },
  MyReviewProduct: { component: review.MyReviewProduct, options: { ...bare, title: '상품 리뷰' } },
  MyReviewClass: { component: review.MyReviewClass, options: { ...bare, title: '수업 리뷰' } },

  Community: { component: community.Community, options: { title: '옐루 커뮤니티' } },
  CommunityArticleDetail: {
    component: community.CommunityArticleDetail,
    options: { title: '' },
    initialParams: { type: 'Common' }, // the path of the screen needs a type
    getId: ({ params }) => String(params?.bbsNo ?? params?.article?.bbsNo),
  },
  CommunityArticleWrite: { component: community.CommunityArticleWrite, options: { headerTitle: '등록' } },
  ClassCommunity: { component: community.ClassCommunity, options: { title: '수업 커뮤니티' } },

  TeachingAisPayment: { component: fees.TeachingAisPayment, options: { title: '주문서' } },
  MyTeachingAisOrder: { component: fees.MyTeachingAisOrder, options: { title: '교구/재료비 결제내역' } },
  MyTeachingAisOrderCancel: {
    component: fees.MyTeachingAisOrderCancel,
    options: { title: '교구/재료비 결제 취소 접수' },
  },
  MyTeachingAisOrderCancelDetail: {
    component: fees.MyTeachingAisOrderCancelDetail,
    options: { title: '교구/재료비 결제 취소 접수' },
  },
  Souvenir: { component: fees.Souvenir, options: { title: '4학기/8학기 기념품 신청' } },
  ClassChange: { component: fees.ClassChange, options: { title: '교구/재료비 이관 신청' } },
  ClassChangeDetail: { component: fees.ClassChangeDetail, options: { title: '교구/재료비 이관 신청 내역' } },

  Notice: { component: help.Notice, options: { title: '공지사항' } },
  OneOnOneQuestionHistory: { component: help.OneOnOneQuestionHistory, options: { title: '1:1 문의 내역' } },
  TeacherQuestion: {
    component: help.TeacherQuestion,
    options: { title: '선생님 문의' },
    initialParams: { activeTab: 0 },
  },
  Introduction: { component: help.Introduction, options: { title: '옐루옐루 소개' } },
  PartnerShip: { component: help.PartnerShip, options: { title: '제휴 문의' } },
  OpenSourceLicenses: { component: help.OpenSourceLicenses, options: { title: '오픈소스 라이선스' } },
});

/** The tabs and every screen that opens over them. */
export default function MainNavigator() {
  const header = useDefaultNavigationHeader();
  return (
    <Stack.Navigator
      {...stack}
      initialRouteName="MainDrawer"
      screenOptions={{ ...stack.screenOptions, ...header }}
      screenLayout={membersLayout}
    >
      {screens}
    </Stack.Navigator>
  );
}
