import { page, type PageSection } from '@/devtools/catalogue/page';

import { memberPageSections } from './memberPageSections';
import ActionBar from './pages/ActionBar';
import DesignGuide from './pages/DesignGuide';
import DesignGuideText from './pages/DesignGuideText';
import JoinMember01 from './pages/JoinMember01';
import JoinMember02 from './pages/JoinMember02';
import JoinMember03 from './pages/JoinMember03';
import JoinMember04 from './pages/JoinMember04';
import JoinMember05 from './pages/JoinMember05';
import JoinMember06 from './pages/JoinMember06';
import JoinMember07 from './pages/JoinMember07';
import JoinMember08 from './pages/JoinMember08';
import JoinMember09 from './pages/JoinMember09';
import JoinMember10 from './pages/JoinMember10';
import Login from './pages/Login';
import SampleLogin from './pages/SampleLogin';
import SampleMainBiz from './pages/SampleMainBiz';
import SampleNoticeList from './pages/SampleNoticeList';
import SamplePopup from './pages/SamplePopup';
import SampleRealEstateManagement from './pages/SampleRealEstateManagement';
import YeluCscenter01 from './pages/YeluCscenter01';
import YeluCscenter02 from './pages/YeluCscenter02';
import YeluCscenter03 from './pages/YeluCscenter03';
import YeluEvent01 from './pages/YeluEvent01';
import YeluEvent02 from './pages/YeluEvent02';
import YeluEvent03 from './pages/YeluEvent03';
import YeluEvent04 from './pages/YeluEvent04';
import YeluEvent05 from './pages/YeluEvent05';
import YeluFind01 from './pages/YeluFind01';
import YeluFind01_1 from './pages/YeluFind01_1';
import YeluFind02 from './pages/YeluFind02';
import YeluFind03 from './pages/YeluFind03';
import YeluFind03_1 from './pages/YeluFind03_1';
import YeluFind04 from './pages/YeluFind04';
import YeluFind05 from './pages/YeluFind05';
import YeluFind06 from './pages/YeluFind06';
import YeluFind06_1 from './pages/YeluFind06_1';
import YeluFind06_2 from './pages/YeluFind06_2';
import YeluFind06_3 from './pages/YeluFind06_3';
import YeluFind06_4 from './pages/YeluFind06_4';
import YeluFind07 from './pages/YeluFind07';
import YeluFind08 from './pages/YeluFind08';
import YeluFind08_1 from './pages/YeluFind08_1';
import YeluFind08_2 from './pages/YeluFind08_2';
import YeluFind09 from './pages/YeluFind09';
import YeluFind09_1 from './pages/YeluFind09_1';
import YeluFind10 from './pages/YeluFind10';
import YeluFind10_1 from './pages/YeluFind10_1';
import YeluFind11_1 from './pages/YeluFind11_1';
import YeluIntroduction01 from './pages/YeluIntroduction01';
import YeluMall01GoodsList from './pages/YeluMall01GoodsList';
import YeluMall04 from './pages/YeluMall04';
import YeluMall05 from './pages/YeluMall05';
import YeluMall05_1 from './pages/YeluMall05_1';
import YeluMall06 from './pages/YeluMall06';
import YeluMall07 from './pages/YeluMall07';
import YeluMall07_1 from './pages/YeluMall07_1';
import YeluMall08 from './pages/YeluMall08';
import YeluMall08_1 from './pages/YeluMall08_1';
import YeluMall09 from './pages/YeluMall09';
import YeluMall09_1 from './pages/YeluMall09_1';
import YeluMall09_2 from './pages/YeluMall09_2';
import YeluMall10 from './pages/YeluMall10';
import YeluMall11 from './pages/YeluMall11';
import YeluMission01 from './pages/YeluMission01';
import YeluMission01_1 from './pages/YeluMission01_1';
import YeluPartnership from './pages/YeluPartnership';
import YeluPick01 from './pages/YeluPick01';
import YeluTube01 from './pages/YeluTube01';
import YeluTube01GNB from './pages/YeluTube01GNB';
import YeluTube01List from './pages/YeluTube01List';
import YeluTube01Search from './pages/YeluTube01Search';
import YeluTube01filterPop from './pages/YeluTube01filterPop';
import YeluTube01premiumPop from './pages/YeluTube01premiumPop';
import YeluTube01vodPop from './pages/YeluTube01vodPop';
import YeluTube04PlayList from './pages/YeluTube04PlayList';

/** The screens as the design team published them. Each page's title is also its route name in the catalogue. */
export const publishedPageSections: readonly PageSection[] = [
  {
    title: 'Common',
    data: [
      page('SamplePopup', SamplePopup, { title: 'SamplePopup', headerShown: false }),
      page('SampleLogin', SampleLogin, { title: 'SampleLogin', headerShown: true }),
      page('SampleMainBiz', SampleMainBiz, { title: 'SampleMainBiz', headerShown: true }),
      page('SampleNoticeList', SampleNoticeList, { title: 'SampleNoticeList', headerShown: 'true' }),
      page('SampleRealEstateManagement', SampleRealEstateManagement, {
        title: 'SampleRealEstateManagement',
        headerShown: true,
      }),
    ],
  },
  {
    title: 'GUIDE',
    data: [
      page('DesignGuide', DesignGuide, { title: '디자인가이드' }),
      page('DesignGuideText', DesignGuideText, { title: '디자인가이드-텍스트,input' }),
      page('ActionBar', ActionBar, { title: '헤더 관련' }),
    ],
  },
  { title: 'Main', data: [] },
  {
    title: 'YeluMission',
    data: [
      page('YeluMission01', YeluMission01, { title: '옐루 미션' }),
      page('YeluMission01_1', YeluMission01_1, { title: '옐루 미션 팝업' }),
    ],
  },
  {
    title: 'YeluIntroduction',
    data: [
      page('YeluIntroduction01', YeluIntroduction01, { title: '옐루소개' }),
      page('YeluPartnership', YeluPartnership, { title: '제휴 문의' }),
    ],
  },
  {
    title: 'YeluPick',
    data: [page('YeluPick01', YeluPick01, { title: '옐루픽' })],
  },
  {
    title: 'YeluEvent',
    data: [
      page('YeluEvent01', YeluEvent01, { title: '이벤트' }),
      page('YeluEvent02', YeluEvent02, { title: '당첨자 발표' }),
      page('YeluEvent03', YeluEvent03, { title: '이벤트 , 당첨자 발표 상세' }),
      page('YeluEvent04', YeluEvent04, { title: '공지사항' }),
      page('YeluEvent05', YeluEvent05, { title: '공지사항 상세' }),
    ],
  },
  ...memberPageSections,
  {
    title: 'YeluTube',
    data: [
      page('YeluTube01GNB', YeluTube01GNB, { title: '옐루튜브헤더' }),
      page('YeluTube01', YeluTube01, { title: '옐루튜브' }),
      page('YeluTube01List', YeluTube01List, { title: '옐루튜브리스트' }),
      page('YeluTube01premiumPop', YeluTube01premiumPop, { title: '옐루튜브프리미엄영상알림' }),
      page('YeluTube01filterPop', YeluTube01filterPop, { title: '옐루튜브최신순팝업' }),
      page('YeluTube01Search', YeluTube01Search, { title: '옐루튜브검색' }),
      page('YeluTube01vodPop', YeluTube01vodPop, { title: '옐루튜브영상시청제한팝업' }),
      page('YeluTube04PlayList', YeluTube04PlayList, { title: '옐루튜브플레이리스트' }),
    ],
  },
  {
    title: 'YeluMall',
    data: [
      page('YeluMall01GoodsList', YeluMall01GoodsList, { title: '옐루몰제품리스트' }),
      page('YeluMall04', YeluMall04, { title: '옐루몰 리뷰 팝업' }),
      page('YeluMall05', YeluMall05, { title: '옐루몰 장바구니' }),
      page('YeluMall05_1', YeluMall05_1, { title: '옐루몰 장바구니(제품 없을 경우)' }),
      page('YeluMall06', YeluMall06, { title: '프로그램 장바구니' }),
      page('YeluMall07', YeluMall07, { title: '옐루몰 주문서' }),
      page('YeluMall07_1', YeluMall07_1, { title: '주문서 배송 요청사항' }),
      page('YeluMall08', YeluMall08, { title: '주문서 쿠폰' }),
      page('YeluMall08_1', YeluMall08_1, { title: '쿠폰팝업 리스트' }),
      page('YeluMall09', YeluMall09, { title: '옐루몰 프로그램 주문서' }),
      page('YeluMall09_1', YeluMall09_1, { title: '옐루몰 프로그램 옐루홈 주문서' }),
      page('YeluMall09_2', YeluMall09_2, { title: '옐루몰 프로그램 어드벤처 주문서' }),
      page('YeluMall10', YeluMall10, { title: '옐루몰 주문완료' }),
    ],
  },
  {
    title: 'YeluFind',
    data: [
      page('YeluFind01', YeluFind01, { title: '주소설정' }),
      page('YeluFind01_1', YeluFind01_1, { title: '주소설정 주소목록' }),
      page('YeluFind02', YeluFind02, { title: '옐루찾기 지도', headerShown: false }),
      page('YeluFind03', YeluFind03, { title: '옐루찾기 리스트보기 수업장소', headerShown: false }),
      page('YeluFind03_1', YeluFind03_1, { title: '수업장소 팝업' }),
      page('YeluFind04', YeluFind04, { title: '옐루찾기 리스트보기 선생님', headerShown: false }),
      page('YeluFind05', YeluFind05, { title: '옐루찾기 검색 장소/선생님' }),
      page('YeluFind06', YeluFind06, { title: '옐루홈 예약하기' }),
      page('YeluFind06_1', YeluFind06_1, { title: '옐루홈 예약하기(예약날짜 선택)' }),
      page('YeluFind06_2', YeluFind06_2, { title: '옐루홈 예약하기(선생님 선택)' }),
      page('YeluFind06_3', YeluFind06_3, { title: '옐루홈 예약하기(자녀 선택)' }),
      page('YeluFind06_4', YeluFind06_4, { title: '옐루찾기 예약하기 팝업' }),
      page('YeluFind07', YeluFind07, { title: '옐루홈 예약하기 (예약정보 확인)' }),
      page('YeluFind08', YeluFind08, { title: '옐루찾기 상세페이지(사업장)' }),
      page('YeluFind08_1', YeluFind08_1, { title: '옐루찾기 학기 수업' }),
      page('YeluFind08_2', YeluFind08_2, { title: '커리큘럼' }),
      page('YeluFind09', YeluFind09, { title: '옐루 찾기 예약하기' }),
      page('YeluFind09_1', YeluFind09_1, { title: '예약하기 상세' }),
      page('YeluFind10', YeluFind10, { title: '옐루 찾기 선생님 상세' }),
      page('YeluFind10_1', YeluFind10_1, { title: '옐루찾기 리뷰 팝업' }),
      page('YeluMall11', YeluMall11, { title: '옐루찾기 수업 목록 팝업' }),
      page('YeluFind11_1', YeluFind11_1, { title: '빠른 수업 찾기 상세' }),
    ],
  },
  {
    title: 'YeluCS',
    data: [
      page('YeluCscenter01', YeluCscenter01, { title: '고객센터 FAQ' }),
      page('YeluCscenter02', YeluCscenter02, { title: '고객센터 1:1문의' }),
      page('YeluCscenter03', YeluCscenter03, { title: '고객센터 1:1문의 완료' }),
    ],
  },
  {
    title: 'Login',
    data: [
      page('Login', Login, { title: '로그인' }),
      page('JoinMember01', JoinMember01, { title: '회원가입01' }),
      page('JoinMember02', JoinMember02, { title: '정보입력' }),
      page('JoinMember03', JoinMember03, { title: '회원가입 완료', headerShown: false }),
      page('JoinMember04', JoinMember04, { title: 'SNS약관동의' }),
      page('JoinMember05', JoinMember05, { title: 'SNS정보입력' }),
      page('JoinMember06', JoinMember06, { title: '아이디찾기' }),
      page('JoinMember07', JoinMember07, { title: '아이디찾기결과' }),
      page('JoinMember08', JoinMember08, { title: '비밀번호 찾기' }),
      page('JoinMember09', JoinMember09, { title: '비밀번호 재설정' }),
      page('JoinMember10', JoinMember10, { title: '비밀번호 재설정 완료', headerShown: false }),
    ],
  },
];
