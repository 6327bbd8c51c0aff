/*
 * Lists the member's design pages in four sections and pairs each imported screen with a name, a
 * Korean title and sometimes further options through `page`. It is data without logic: a reader of
 * the list gets sections and pages in the order written here, and that order is not sorted by
 * number, since the untitled round comes first and is followed by 4차, 3차 and 2차. The name string
 * repeats the identifier of the imported component, so renaming a page means changing its import,
 * its string and its component argument together. A new page needs an import and one entry in the
 * section of its round.
 */
import { page, type PageSection } from '@/devtools/catalogue/page';

import ChildManage from './pages/ChildManage';
import ChildManageDelete from './pages/ChildManageDelete';
import ChildManageWrite from './pages/ChildManageWrite';
import MYYelu4th_01 from './pages/MYYelu4th_01';
import ModifyUserInfo from './pages/ModifyUserInfo';
import MyYelu01 from './pages/MyYelu01';
import MyYelu01_1 from './pages/MyYelu01_1';
import MyYelu02 from './pages/MyYelu02';
import MyYelu03 from './pages/MyYelu03';
import MyYelu04 from './pages/MyYelu04';
import MyYelu04_1 from './pages/MyYelu04_1';
import MyYelu05 from './pages/MyYelu05';
import MyYelu06 from './pages/MyYelu06';
import MyYelu07 from './pages/MyYelu07';
import MyYelu08 from './pages/MyYelu08';
import MyYelu09 from './pages/MyYelu09';
import MyYelu10 from './pages/MyYelu10';
import MyYelu10_1 from './pages/MyYelu10_1';
import MyYelu11 from './pages/MyYelu11';
import MyYelu12 from './pages/MyYelu12';
import MyYelu13 from './pages/MyYelu13';
import MyYelu13_1 from './pages/MyYelu13_1';
import MyYelu15 from './pages/MyYelu15';
import MyYelu16 from './pages/MyYelu16';
import MyYelu16_1 from './pages/MyYelu16_1';
import MyYelu17 from './pages/MyYelu17';
import MyYelu18 from './pages/MyYelu18';
import MyYelu19 from './pages/MyYelu19';
import Notifications from './pages/Notifications';
import SettingApp from './pages/SettingApp';
import Withdrawal01 from './pages/Withdrawal01';
import Withdrawal01_1 from './pages/Withdrawal01_1';
import YeluFind14 from './pages/YeluFind14';

/**
 * Shared by ModifyUserInfo and SettingApp, the two entries that carry a description, so an edit
 * here changes both. The remaining entries pass a title alone, apart from MYYelu4th_01: it also
 * sets `headerShown` to false, as that screen hands CollapsingTabs a header title of its own.
 * YeluFind14 keeps its different name but stands between MyYelu13_1 and MyYelu15, where number 14
 * falls in the sequence of its round.
 */
const description = '[완료] APP 환경설정';

/** The pages about the member herself. Each section holds the pages of one round of design. */
export const memberPageSections: readonly PageSection[] = [
  {
    title: 'MyYelu',
    data: [
      page('MyYelu01', MyYelu01, { title: '마이옐루 메인' }),
      page('MyYelu01_1', MyYelu01_1, { title: '등급안내 팝업' }),
      page('MyYelu02', MyYelu02, { title: '제품주문내역' }),
      page('MyYelu03', MyYelu03, { title: '주문상세내역' }),
      page('MyYelu04', MyYelu04, { title: '주문취소' }),
      page('MyYelu04_1', MyYelu04_1, { title: '주문취소 셀렉트 박스' }),
      page('MyYelu05', MyYelu05, { title: '수업결제내역' }),
      page('MyYelu06', MyYelu06, { title: '프로그램주문상세내역' }),
      page('MyYelu07', MyYelu07, { title: '수업 주문 취소' }),
      page('MyYelu08', MyYelu08, { title: '마이옐루 쿠폰함' }),
    ],
  },
  {
    title: 'MyYelu-4차',
    data: [
      page('MYYelu4th_01', MYYelu4th_01, { title: 'MY 찜', headerShown: false }),
      page('ModifyUserInfo', ModifyUserInfo, { title: '회원정보 수정', description }),
      page('SettingApp', SettingApp, { title: 'APP 환경설정', description }),
      page('ChildManage', ChildManage, { title: '자녀 정보' }),
      page('ChildManageDelete', ChildManageDelete, { title: '자녀 정보: 자녀정보 삭제 ' }),
      page('ChildManageWrite', ChildManageWrite, { title: '자녀저보 등록/ 수정' }),
      page('Notifications', Notifications, { title: 'MY 알림' }),
      page('Withdrawal01', Withdrawal01, { title: '회원 탈퇴' }),
      page('Withdrawal01_1', Withdrawal01_1, { title: '회원 탈퇴하기' }),
    ],
  },
  {
    title: 'MyYelu-3차',
    data: [
      page('MyYelu09', MyYelu09, { title: '마이옐루 제품&수업 리뷰' }),
      page('MyYelu10', MyYelu10, { title: '마이옐루 내 리뷰' }),
      page('MyYelu10_1', MyYelu10_1, { title: '마이옐루 리뷰 팝업' }),
      page('MyYelu11', MyYelu11, { title: '마이옐루 리뷰 작성' }),
      page('MyYelu12', MyYelu12, { title: '활동&문의 내역' }),
    ],
  },
  {
    title: 'MyYelu-2차',
    data: [
      page('MyYelu13', MyYelu13, { title: '마이옐루 내 수업정보' }),
      page('MyYelu13_1', MyYelu13_1, { title: '마이옐루 수업 정보 상세' }),
      page('YeluFind14', YeluFind14, { title: '선생님 선택' }),
      page('MyYelu15', MyYelu15, { title: '수업등록 - 번호입력' }),
      page('MyYelu16', MyYelu16, { title: '수업장소' }),
      page('MyYelu16_1', MyYelu16_1, { title: '수업등록 - 검색결과' }),
      page('MyYelu17', MyYelu17, { title: '수업등록 - 요일/시간선택' }),
      page('MyYelu18', MyYelu18, { title: '수업등록 - 자녀선택 or 선생님 선택 ' }),
      page('MyYelu19', MyYelu19, { title: '마이옐루 최종 정보 확인' }),
    ],
  },
];
