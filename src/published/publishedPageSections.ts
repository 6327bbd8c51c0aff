import { page, type PageSection } from '@/devtools/catalogue/page';

const description = '[완료] APP 환경설정';

/** The screens as the design team published them; each page's title is also its address in the catalogue. */
export const publishedPageSections: readonly PageSection[] = [
  {
    title: 'Common',
    data: [
      page('SamplePopup', () => import('./pages/SamplePopup'), { title: 'SamplePopup', headerShown: false }),
      page('SampleLogin', () => import('./pages/SampleLogin'), { title: 'SampleLogin', headerShown: true }),
      page('SampleMainBiz', () => import('./pages/SampleMainBiz'), { title: 'SampleMainBiz', headerShown: true }),
      page('SampleNoticeList', () => import('./pages/SampleNoticeList'), {
        title: 'SampleNoticeList',
        headerShown: 'true',
      }),
      page('SampleRealEstateManagement', () => import('./pages/SampleRealEstateManagement'), {
        title: 'SampleRealEstateManagement',
        headerShown: true,
      }),
    ],
  },
  {
    title: 'GUIDE',
    data: [
      page('DesignGuide', () => import('./pages/DesignGuide'), { title: '디자인가이드' }),
      page('DesignGuideText', () => import('./pages/DesignGuideText'), { title: '디자인가이드-텍스트,input' }),
      page('ActionBar', () => import('./pages/ActionBar'), { title: '헤더 관련' }),
    ],
  },
  {
    title: 'Main',
    data: [],
  },
  {
    title: 'YeluMission',
    data: [
      page('YeluMission01', () => import('./pages/YeluMission01'), { title: '옐루 미션' }),
      page('YeluMission01_1', () => import('./pages/YeluMission01_1'), { title: '옐루 미션 팝업' }),
    ],
  },
  {
    title: 'YeluIntroduction',
    data: [
      page('YeluIntroduction01', () => import('./pages/YeluIntroduction01'), { title: '옐루소개' }),
      page('YeluPartnership', () => import('./pages/YeluPartnership'), { title: '제휴 문의' }),
    ],
  },
  {
    title: 'YeluPick',
    data: [page('YeluPick01', () => import('./pages/YeluPick01'), { title: '옐루픽' })],
  },
  {
    title: 'YeluEvent',
    data: [
      page('YeluEvent01', () => import('./pages/YeluEvent01'), { title: '이벤트' }),
      page('YeluEvent02', () => import('./pages/YeluEvent02'), { title: '당첨자 발표' }),
      page('YeluEvent03', () => import('./pages/YeluEvent03'), { title: '이벤트 , 당첨자 발표 상세' }),
      page('YeluEvent04', () => import('./pages/YeluEvent04'), { title: '공지사항' }),
      page('YeluEvent05', () => import('./pages/YeluEvent05'), { title: '공지사항 상세' }),
    ],
  },
  {
    title: 'MyYelu',
    data: [
      page('MyYelu01', () => import('./pages/MyYelu01'), { title: '마이옐루 메인' }),
      page('MyYelu01_1', () => import('./pages/MyYelu01_1'), { title: '등급안내 팝업' }),
      page('MyYelu02', () => import('./pages/MyYelu02'), { title: '제품주문내역' }),
      page('MyYelu03', () => import('./pages/MyYelu03'), { title: '주문상세내역' }),
      page('MyYelu04', () => import('./pages/MyYelu04'), { title: '주문취소' }),
      page('MyYelu04_1', () => import('./pages/MyYelu04_1'), { title: '주문취소 셀렉트 박스' }),
      page('MyYelu05', () => import('./pages/MyYelu05'), { title: '수업결제내역' }),
      page('MyYelu06', () => import('./pages/MyYelu06'), { title: '프로그램주문상세내역' }),
      page('MyYelu07', () => import('./pages/MyYelu07'), { title: '수업 주문 취소' }),
      page('MyYelu08', () => import('./pages/MyYelu08'), { title: '마이옐루 쿠폰함' }),
    ],
  },
  {
    title: 'MyYelu-4차',
    data: [
      page('MYYelu4th_01', () => import('./pages/MYYelu4th_01'), { title: 'MY 찜', headerShown: false }),
      page('ModifyUserInfo', () => import('./pages/ModifyUserInfo'), { title: '회원정보 수정', description }),
      page('SettingApp', () => import('./pages/SettingApp'), { title: 'APP 환경설정', description }),
      page('ChildManage', () => import('./pages/ChildManage'), { title: '자녀 정보' }),
      page('ChildManageDelete', () => import('./pages/ChildManageDelete'), { title: '자녀 정보: 자녀정보 삭제 ' }),
      page('ChildManageWrite', () => import('./pages/ChildManageWrite'), { title: '자녀저보 등록/ 수정' }),
      page('Notifications', () => import('./pages/Notifications'), { title: 'MY 알림' }),
      page('Withdrawal01', () => import('./pages/Withdrawal01'), { title: '회원 탈퇴' }),
      page('Withdrawal01_1', () => import('./pages/Withdrawal01_1'), { title: '회원 탈퇴하기' }),
    ],
  },
  {
    title: 'MyYelu-3차',
    data: [
      page('MyYelu09', () => import('./pages/MyYelu09'), { title: '마이옐루 제품&수업 리뷰' }),
      page('MyYelu10', () => import('./pages/MyYelu10'), { title: '마이옐루 내 리뷰' }),
      page('MyYelu10_1', () => import('./pages/MyYelu10_1'), { title: '마이옐루 리뷰 팝업' }),
      page('MyYelu11', () => import('./pages/MyYelu11'), { title: '마이옐루 리뷰 작성' }),
      page('MyYelu12', () => import('./pages/MyYelu12'), { title: '활동&문의 내역' }),
    ],
  },
  {
    title: 'MyYelu-2차',
    data: [
      page('MyYelu13', () => import('./pages/MyYelu13'), { title: '마이옐루 내 수업정보' }),
      page('MyYelu13_1', () => import('./pages/MyYelu13_1'), { title: '마이옐루 수업 정보 상세' }),
      page('YeluFind14', () => import('./pages/YeluFind14'), { title: '선생님 선택' }),
      page('MyYelu15', () => import('./pages/MyYelu15'), { title: '수업등록 - 번호입력' }),
      page('MyYelu16', () => import('./pages/MyYelu16'), { title: '수업장소' }),
      page('MyYelu16_1', () => import('./pages/MyYelu16_1'), { title: '수업등록 - 검색결과' }),
      page('MyYelu17', () => import('./pages/MyYelu17'), { title: '수업등록 - 요일/시간선택' }),
      page('MyYelu18', () => import('./pages/MyYelu18'), { title: '수업등록 - 자녀선택 or 선생님 선택 ' }),
      page('MyYelu19', () => import('./pages/MyYelu19'), { title: '마이옐루 최종 정보 확인' }),
    ],
  },
  {
    title: 'YeluTube',
    data: [
      page('YeluTube01GNB', () => import('./pages/YeluTube01GNB'), { title: '옐루튜브헤더' }),
      page('YeluTube01', () => import('./pages/YeluTube01'), { title: '옐루튜브' }),
      page('YeluTube01List', () => import('./pages/YeluTube01List'), { title: '옐루튜브리스트' }),
      page('YeluTube01premiumPop', () => import('./pages/YeluTube01premiumPop'), { title: '옐루튜브프리미엄영상알림' }),
      page('YeluTube01filterPop', () => import('./pages/YeluTube01filterPop'), { title: '옐루튜브최신순팝업' }),
      page('YeluTube01Search', () => import('./pages/YeluTube01Search'), { title: '옐루튜브검색' }),
      page('YeluTube01vodPop', () => import('./pages/YeluTube01vodPop'), { title: '옐루튜브영상시청제한팝업' }),
      page('YeluTube04PlayList', () => import('./pages/YeluTube04PlayList'), { title: '옐루튜브플레이리스트' }),
    ],
  },
  {
    title: 'YeluMall',
    data: [
      page('YeluMall01GoodsList', () => import('./pages/YeluMall01GoodsList'), { title: '옐루몰제품리스트' }),
      page('YeluMall04', () => import('./pages/YeluMall04'), { title: '옐루몰 리뷰 팝업' }),
      page('YeluMall05', () => import('./pages/YeluMall05'), { title: '옐루몰 장바구니' }),
      page('YeluMall05_1', () => import('./pages/YeluMall05_1'), { title: '옐루몰 장바구니(제품 없을 경우)' }),
      page('YeluMall06', () => import('./pages/YeluMall06'), { title: '프로그램 장바구니' }),
      page('YeluMall07', () => import('./pages/YeluMall07'), { title: '옐루몰 주문서' }),
      page('YeluMall07_1', () => import('./pages/YeluMall07_1'), { title: '주문서 배송 요청사항' }),
      page('YeluMall08', () => import('./pages/YeluMall08'), { title: '주문서 쿠폰' }),
      page('YeluMall08_1', () => import('./pages/YeluMall08_1'), { title: '쿠폰팝업 리스트' }),
      page('YeluMall09', () => import('./pages/YeluMall09'), { title: '옐루몰 프로그램 주문서' }),
      page('YeluMall09_1', () => import('./pages/YeluMall09_1'), { title: '옐루몰 프로그램 옐루홈 주문서' }),
      page('YeluMall09_2', () => import('./pages/YeluMall09_2'), { title: '옐루몰 프로그램 어드벤처 주문서' }),
      page('YeluMall10', () => import('./pages/YeluMall10'), { title: '옐루몰 주문완료' }),
    ],
  },
  {
    title: 'YeluFind',
    data: [
      page('YeluFind01', () => import('./pages/YeluFind01'), { title: '주소설정' }),
      page('YeluFind01_1', () => import('./pages/YeluFind01_1'), { title: '주소설정 주소목록' }),
      page('YeluFind02', () => import('./pages/YeluFind02'), { title: '옐루찾기 지도', headerShown: false }),
      page('YeluFind03', () => import('./pages/YeluFind03'), {
        title: '옐루찾기 리스트보기 수업장소',
        headerShown: false,
      }),
      page('YeluFind03_1', () => import('./pages/YeluFind03_1'), { title: '수업장소 팝업' }),
      page('YeluFind04', () => import('./pages/YeluFind04'), {
        title: '옐루찾기 리스트보기 선생님',
        headerShown: false,
      }),
      page('YeluFind05', () => import('./pages/YeluFind05'), { title: '옐루찾기 검색 장소/선생님' }),
      page('YeluFind06', () => import('./pages/YeluFind06'), { title: '옐루홈 예약하기' }),
      page('YeluFind06_1', () => import('./pages/YeluFind06_1'), { title: '옐루홈 예약하기(예약날짜 선택)' }),
      page('YeluFind06_2', () => import('./pages/YeluFind06_2'), { title: '옐루홈 예약하기(선생님 선택)' }),
      page('YeluFind06_3', () => import('./pages/YeluFind06_3'), { title: '옐루홈 예약하기(자녀 선택)' }),
      page('YeluFind06_4', () => import('./pages/YeluFind06_4'), { title: '옐루찾기 예약하기 팝업' }),
      page('YeluFind07', () => import('./pages/YeluFind07'), { title: '옐루홈 예약하기 (예약정보 확인)' }),
      page('YeluFind08', () => import('./pages/YeluFind08'), { title: '옐루찾기 상세페이지(사업장)' }),
      page('YeluFind08_1', () => import('./pages/YeluFind08_1'), { title: '옐루찾기 학기 수업' }),
      page('YeluFind08_2', () => import('./pages/YeluFind08_2'), { title: '커리큘럼' }),
      page('YeluFind09', () => import('./pages/YeluFind09'), { title: '옐루 찾기 예약하기' }),
      page('YeluFind09_1', () => import('./pages/YeluFind09_1'), { title: '예약하기 상세' }),
      page('YeluFind10', () => import('./pages/YeluFind10'), { title: '옐루 찾기 선생님 상세' }),
      page('YeluFind10_1', () => import('./pages/YeluFind10_1'), { title: '옐루찾기 리뷰 팝업' }),
      page('YeluMall11', () => import('./pages/YeluMall11'), { title: '옐루찾기 수업 목록 팝업' }),
      page('YeluFind11_1', () => import('./pages/YeluFind11_1'), { title: '빠른 수업 찾기 상세' }),
    ],
  },
  {
    title: 'YeluCS',
    data: [
      page('YeluCscenter01', () => import('./pages/YeluCscenter01'), { title: '고객센터 FAQ' }),
      page('YeluCscenter02', () => import('./pages/YeluCscenter02'), { title: '고객센터 1:1문의' }),
      page('YeluCscenter03', () => import('./pages/YeluCscenter03'), { title: '고객센터 1:1문의 완료' }),
    ],
  },
  {
    title: 'Login',
    data: [
      page('Login', () => import('./pages/Login'), { title: '로그인' }),
      page('JoinMember01', () => import('./pages/JoinMember01'), { title: '회원가입01' }),
      page('JoinMember02', () => import('./pages/JoinMember02'), { title: '정보입력' }),
      page('JoinMember03', () => import('./pages/JoinMember03'), { title: '회원가입 완료', headerShown: false }),
      page('JoinMember04', () => import('./pages/JoinMember04'), { title: 'SNS약관동의' }),
      page('JoinMember05', () => import('./pages/JoinMember05'), { title: 'SNS정보입력' }),
      page('JoinMember06', () => import('./pages/JoinMember06'), { title: '아이디찾기' }),
      page('JoinMember07', () => import('./pages/JoinMember07'), { title: '아이디찾기결과' }),
      page('JoinMember08', () => import('./pages/JoinMember08'), { title: '비밀번호 찾기' }),
      page('JoinMember09', () => import('./pages/JoinMember09'), { title: '비밀번호 재설정' }),
      page('JoinMember10', () => import('./pages/JoinMember10'), { title: '비밀번호 재설정 완료', headerShown: false }),
    ],
  },
];
