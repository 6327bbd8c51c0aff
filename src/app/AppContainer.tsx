import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';

import { useDefaultNavigationHeader } from '@/components/header/useDefaultNavigationHeader';
import { lazy } from '@/components/lazy';
import { stack } from '@/components/ScreenFrame';
import { navigationContainerRef } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routes';
import { logScreenView } from '@/platform/analytics';
import { lockOrientation } from '@/platform/orientation';

import { NotReady } from './NotReady';
import Root from './Root';

const AgreeTerms = lazy(() => import('@/components/viewers/AgreeTerms'));
const CommunityImageDetail = lazy(() => import('@/components/viewers/CommunityImageDetail'));
const ImageDetail = lazy(() => import('@/components/viewers/ImageDetail'));
const ImageZoomViewer = lazy(() => import('@/components/viewers/ImageZoomViewer'));
const MediaViewer = lazy(() => import('@/components/viewers/MediaViewer'));
const MemberShipGuide = lazy(() => import('@/screens/accounts/MemberShipGuide'));
const PostCodeModal = lazy(() => import('@/screens/finder/PostCodeModal'));
const ShopOrderSheetCouponList = lazy(() => import('@/screens/checkout/ShopOrderSheetCouponList'));
const ShopPayment = lazy(() => import('@/screens/checkout/ShopPayment'));
const Tutorial = lazy(() => import('@/components/viewers/Tutorial'));
const WebViewModal = lazy(() => import('@/components/viewers/WebViewModal'));

const Stack = createStackNavigator<RouteParams>();

const bare: StackNavigationOptions = { headerShown: false };
const slideUp: StackNavigationOptions = { ...bare, animation: 'slide_from_bottom' };
const modal: StackNavigationOptions = { presentation: 'modal', animation: 'default' };

const screens = (
  <>
    <Stack.Screen name="Root" component={Root} options={bare} />
    <Stack.Screen name="Published" component={NotReady} options={slideUp} />
    <Stack.Screen name="Samples" component={NotReady} options={slideUp} />
    <Stack.Screen name="TubeParentLock" component={NotReady} options={{ ...bare, ...modal }} />
    <Stack.Screen name="ShopProductReviewDetail" component={NotReady} options={{ title: '리뷰' }} />
    <Stack.Screen
      name="CommunityWriteFind"
      component={NotReady}
      options={{ ...bare, title: '수업장소 및 선생님 선택' }}
    />
    <Stack.Screen name="MemberShipGuide" component={MemberShipGuide} options={{ ...modal, title: '회원등급 안내' }} />
    <Stack.Screen
      name="ShopOrderSheetCouponList"
      component={ShopOrderSheetCouponList}
      options={{ title: '쿠폰 선택' }}
    />
    <Stack.Screen name="ClassOrderSheetCouponList" component={NotReady} options={{ title: '쿠폰 선택' }} />
    <Stack.Screen name="ShopPayment" component={ShopPayment} options={{ title: '결제' }} />
    <Stack.Screen name="SearchDroperClassFilter" component={NotReady} options={{ title: '빠른 수업 찾기' }} />
    <Stack.Screen name="ClassCurriculumListPopup" component={NotReady} options={{ title: '커리큘럼' }} />
    <Stack.Screen name="EmptyTeacherPopup" component={NotReady} options={{ title: '커리큘럼' }} />
    <Stack.Screen name="SelectQuestionTeacher" component={NotReady} options={{ title: '선생님 선택' }} />
    <Stack.Screen name="ReviewDetailPopup" component={NotReady} options={{ title: '리뷰' }} />
    <Stack.Screen name="MyReviewDetailPopup" component={NotReady} options={{ title: '리뷰' }} />
    <Stack.Screen name="MediaViewer" component={MediaViewer} options={slideUp} />
    <Stack.Screen name="AgreeTerms" component={AgreeTerms} options={{ title: '이용약관' }} />
    <Stack.Screen name="PostCodeModal" component={PostCodeModal} options={{ title: '주소검색' }} />
    <Stack.Screen name="WebViewModal" component={WebViewModal} options={{ title: '' }} />
    <Stack.Screen name="MyReviewProductDetail" component={NotReady} options={{ title: '리뷰' }} />
    <Stack.Screen name="AttendenceStatPopup" component={NotReady} options={{ title: '수업 출석 현황' }} />
    <Stack.Screen
      name="CommunityImageDetail"
      component={CommunityImageDetail}
      options={{ ...slideUp, gestureEnabled: true }}
    />
    <Stack.Screen name="Tutorial" component={Tutorial} options={{ title: '결제 방법', gestureEnabled: true }} />
    <Stack.Screen name="CompanyInfo" component={NotReady} options={{ title: '사업자 정보' }} />
    <Stack.Screen name="CustomerService" component={NotReady} options={{ title: '고객센터' }} />
    <Stack.Screen name="ImageDetail" component={ImageDetail} options={{ title: '상세 이미지' }} />
    <Stack.Screen name="ImageZoomViewer" component={ImageZoomViewer} options={{ title: '상세 이미지' }} />
  </>
);

/** Logs a screen view whenever the name of the innermost route changes; the first route isn't logged. */
function useScreenViews() {
  const logged = useRef<string>(undefined);
  const current = () => navigationContainerRef.getCurrentRoute()?.name;
  return {
    onReady: () => void (logged.current = current()),
    onStateChange: () => {
      const name = current();
      const before = logged.current;
      if (!name || name === before) return;
      logged.current = name;
      logScreenView(name).catch(() => {
        if (logged.current === name) logged.current = before;
      });
    },
  };
}

/** The navigation container with the full screens that open over everything else. */
export function AppContainer() {
  const header = useDefaultNavigationHeader('modal');
  const screenViews = useScreenViews();
  useEffect(() => void lockOrientation('portrait').catch(() => undefined), []);

  return (
    <NavigationContainer
      ref={navigationContainerRef}
      navigationInChildEnabled
      documentTitle={{ formatter: (options) => options?.title || '옐루옐루' }}
      {...screenViews}
    >
      <Stack.Navigator {...stack} initialRouteName="Root" screenOptions={{ ...stack.screenOptions, ...header }}>
        {screens}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
