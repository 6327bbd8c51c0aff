import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { useDefaultNavigationHeader } from '@/components/header/useDefaultNavigationHeader';
import { lazy } from '@/components/lazy';
import { stack } from '@/components/ScreenFrame';
import type { RouteParams } from '@/navigation/routes';
import LoginNavigator from '@/screens/accounts/LoginNavigator';

import { MainDrawerNavigator } from './MainDrawerNavigator';
import { NotReady } from './NotReady';

const Shop = lazy(() => import('@/screens/mall/Shop'));
const ShopProductDetail = lazy(() => import('@/screens/mall/ShopProductDetail'));
const ShopOrderFinish = lazy(() => import('@/screens/checkout/ShopOrderFinish'));
const ShopOrderSheet = lazy(() => import('@/screens/checkout/ShopOrderSheet'));
const AddressManagement = lazy(() => import('@/screens/finder/AddressManagement'));
const AddressRegisterNModify = lazy(() => import('@/screens/finder/AddressRegisterNModify'));
const Alarm = lazy(() => import('@/screens/accounts/Alarm'));
const ChangeBirthDay = lazy(() => import('@/screens/accounts/ChangeBirthDay'));
const ChangeNickName = lazy(() => import('@/screens/accounts/ChangeNickName'));
const ChangePassword = lazy(() => import('@/screens/accounts/ChangePassword'));
const ChangePhoneNumber = lazy(() => import('@/screens/accounts/ChangePhoneNumber'));
const ManageBlockUser = lazy(() => import('@/screens/accounts/ManageBlockUser'));
const RecommendCodeSave = lazy(() => import('@/screens/accounts/RecommendCodeSave'));
const SettingApp = lazy(() => import('@/screens/accounts/SettingApp'));
const UserInfoManagement = lazy(() => import('@/screens/accounts/UserInfoManagement'));
const Withdrawal = lazy(() => import('@/screens/accounts/Withdrawal'));

const Stack = createStackNavigator<RouteParams>();

/** For screens that draw their own header. */
const bare: StackNavigationOptions = { headerShown: false };

const screens = (
  <>
    <Stack.Screen name="MainDrawer" component={MainDrawerNavigator} options={bare} />

    <Stack.Screen name="Login" component={LoginNavigator} options={{ ...bare, gestureEnabled: false }} />
    <Stack.Screen name="UserInfoManagement" component={UserInfoManagement} options={{ title: '회원정보 수정' }} />
    <Stack.Screen name="ChangeNickName" component={ChangeNickName} options={{ title: '닉네임 변경' }} />
    <Stack.Screen name="ChangePhoneNumber" component={ChangePhoneNumber} options={{ title: '휴대폰 번호 변경' }} />
    <Stack.Screen name="ChangePassword" component={ChangePassword} options={{ title: '비밀번호 변경' }} />
    <Stack.Screen name="SettingApp" component={SettingApp} options={{ title: 'APP 환경설정' }} />
    <Stack.Screen name="Alarm" component={Alarm} options={{ title: 'MY 알림' }} />
    <Stack.Screen name="Withdrawal" component={Withdrawal} options={{ title: '회원 탈퇴' }} />
    <Stack.Screen name="ManageBlockUser" component={ManageBlockUser} options={{ title: '차단 회원 관리' }} />
    <Stack.Screen name="RecommendCodeSave" component={RecommendCodeSave} options={{ title: '추천 코드 등록' }} />
    <Stack.Screen name="ChangeBirthDay" component={ChangeBirthDay} options={{ title: '생년월일 변경' }} />

    <Stack.Screen name="FindYelu" component={NotReady} options={{ title: '주소 찾기' }} />
    <Stack.Screen name="SearchLocation" component={NotReady} options={{ title: '검색' }} />
    <Stack.Screen name="LocationList" component={NotReady} options={bare} />
    <Stack.Screen name="LocationDetail" component={NotReady} options={{ title: '' }} />
    <Stack.Screen name="InstructorDetail" component={NotReady} options={{ title: '' }} />
    <Stack.Screen name="AccountCategoryDetail" component={NotReady} options={{ title: '' }} />
    <Stack.Screen name="AddressManagement" component={AddressManagement} options={{ title: '주소 관리' }} />
    <Stack.Screen name="AddressRegisterNModify" component={AddressRegisterNModify} options={{ title: '주소 찾기' }} />

    <Stack.Screen name="DroperCategoryDetail" component={NotReady} options={{ title: '수업목록' }} />
    <Stack.Screen name="DroperReservationDetail" component={NotReady} options={{ title: '예약하기' }} />
    <Stack.Screen name="ReservationStepMain" component={NotReady} options={{ title: '옐루홈 예약하기' }} />
    <Stack.Screen name="ReservationSelectDate" component={NotReady} options={{ title: '옐루홈 예약하기' }} />
    <Stack.Screen name="ReservationSelectTeacher" component={NotReady} options={{ title: '옐루홈 예약하기' }} />
    <Stack.Screen name="ReservationSelectChildren" component={NotReady} options={{ title: '옐루홈 예약하기' }} />
    <Stack.Screen name="ReservationStepLast" component={NotReady} options={{ title: '옐루홈 예약하기' }} />
    <Stack.Screen name="ChildrenManagement" component={NotReady} options={{ title: '자녀 정보' }} />
    <Stack.Screen name="ChildrenRegisterNModify" component={NotReady} options={{ title: '자녀 정보' }} />
    <Stack.Screen name="ClassRegister" component={NotReady} options={{ title: '수업등록' }} />

    <Stack.Screen name="Shop" component={Shop} options={bare} />
    <Stack.Screen
      name="ShopProductDetail"
      component={ShopProductDetail}
      options={{ title: '' }}
      // A link to another product leaves the open page, and what is chosen there, as it is.
      getId={({ params }) => String(params?.prductId)}
    />
    <Stack.Screen name="ShopProductSearch" component={NotReady} options={bare} />
    <Stack.Screen name="ShopCart" component={NotReady} options={bare} />

    <Stack.Screen name="ShopOrderSheet" component={ShopOrderSheet} options={{ title: '주문서' }} />
    <Stack.Screen
      name="ShopOrderFinish"
      component={ShopOrderFinish}
      options={{ title: '주문서', headerLeft: () => null }}
    />
    <Stack.Screen name="ClassOrderSheet" component={NotReady} options={{ title: '주문서' }} />
    <Stack.Screen name="MyShopOrder" component={NotReady} options={{ title: '제품주문내역' }} />
    <Stack.Screen name="MyShopOrderDetail" component={NotReady} options={{ title: '주문상세내역' }} />
    <Stack.Screen name="MyShopOrderCancel" component={NotReady} options={{ title: '주문 취소' }} />
    <Stack.Screen name="MyClassOrder" component={NotReady} options={{ title: '수업결제내역' }} />
    <Stack.Screen name="MyClassOrderDetail" component={NotReady} options={{ title: '결제상세내역' }} />
    <Stack.Screen name="MyClassOrderCancel" component={NotReady} options={{ title: '주문 취소' }} />

    <Stack.Screen name="TubePick" component={NotReady} options={{ title: '내 플레이리스트' }} />
    <Stack.Screen name="TubeSearch" component={NotReady} options={bare} />
    <Stack.Screen name="TubePlayer" component={NotReady} options={{ ...bare, animation: 'none' }} />

    <Stack.Screen name="YeluMission" component={NotReady} options={{ title: '옐루미션' }} />
    <Stack.Screen name="Event" component={NotReady} options={bare} />
    <Stack.Screen name="EventDetail" component={NotReady} options={{ title: '이벤트' }} />
    <Stack.Screen name="EventVote" component={NotReady} options={{ title: '이벤트 투표' }} />

    <Stack.Screen name="NoticeDetail" component={NotReady} options={{ title: '공지사항' }} />
    <Stack.Screen name="MyFavorite" component={NotReady} options={bare} />
    <Stack.Screen name="MyCoupon" component={NotReady} options={{ title: '쿠폰함' }} />
    <Stack.Screen name="YeluPick" component={NotReady} options={{ title: '옐루픽' }} />
    <Stack.Screen name="MyClassInfo" component={NotReady} options={{ title: '내 수업정보' }} />
    <Stack.Screen name="MyClassInfoDetail" component={NotReady} options={{ title: '수업 정보 상세' }} />

    <Stack.Screen name="ShopProductReviewWrite" component={NotReady} options={{ title: '리뷰 작성' }} />
    <Stack.Screen name="MyReviewWrite" component={NotReady} options={{ title: '리뷰 작성' }} />
    <Stack.Screen name="MyReviewProduct" component={NotReady} options={bare} />
    <Stack.Screen name="MyReviewClass" component={NotReady} options={bare} />

    <Stack.Screen name="Community" component={NotReady} options={{ title: '옐루 커뮤니티' }} />
    <Stack.Screen name="CommunityArticleDetail" component={NotReady} options={{ title: '' }} />
    <Stack.Screen name="CommunityArticleWrite" component={NotReady} options={{ headerTitle: '등록' }} />
    <Stack.Screen name="ClassCommunity" component={NotReady} options={{ title: '수업 커뮤니티' }} />

    <Stack.Screen name="TeachingAisPayment" component={NotReady} options={{ title: '주문서' }} />
    <Stack.Screen name="MyTeachingAisOrder" component={NotReady} options={{ title: '교구/재료비 결제내역' }} />
    <Stack.Screen
      name="MyTeachingAisOrderCancel"
      component={NotReady}
      options={{ title: '교구/재료비 결제 취소 접수' }}
    />
    <Stack.Screen
      name="MyTeachingAisOrderCancelDetail"
      component={NotReady}
      options={{ title: '교구/재료비 결제 취소 접수' }}
    />
    <Stack.Screen name="Souvenir" component={NotReady} options={{ title: '4학기/8학기 기념품 신청' }} />
    <Stack.Screen name="ClassChange" component={NotReady} options={{ title: '교구/재료비 이관 신청' }} />
    <Stack.Screen name="ClassChangeDetail" component={NotReady} options={{ title: '교구/재료비 이관 신청 내역' }} />

    <Stack.Screen name="Notice" component={NotReady} options={{ title: '공지사항' }} />
    <Stack.Screen name="OneOnOneQuestionHistory" component={NotReady} options={{ title: '1:1 문의 내역' }} />
    <Stack.Screen
      name="TeacherQuestion"
      component={NotReady}
      options={{ title: '선생님 문의' }}
      initialParams={{ activeTab: 0 }}
    />
    <Stack.Screen name="Introduction" component={NotReady} options={{ title: '옐루옐루 소개' }} />
    <Stack.Screen name="PartnerShip" component={NotReady} options={{ title: '제휴 문의' }} />
    <Stack.Screen name="OpenSourceLicenses" component={NotReady} options={{ title: '오픈소스 라이선스' }} />
  </>
);

/** The tabs and every screen that opens over them. */
export default function MainNavigator() {
  const header = useDefaultNavigationHeader();
  return (
    <Stack.Navigator {...stack} initialRouteName="MainDrawer" screenOptions={{ ...stack.screenOptions, ...header }}>
      {screens}
    </Stack.Navigator>
  );
}
