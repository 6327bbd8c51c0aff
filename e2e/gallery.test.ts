import { deepStrictEqual as same } from 'node:assert';

import type { Page } from 'playwright-core';

import { becomes, waitForFrames, open, waitForText, tap } from './steps';
import { walk } from './walk';

/** A text of each page that no other page has. */
const texts: Record<string, string> = {
  SamplePopup: '마케팅 수신 동의 되었습니다.',
  SampleMainBiz: '유용한 링크 모음',
  SampleNoticeList: '[공지]',
  SampleRealEstateManagement: '공동중개관리',
  DesignGuide: '양옆 버튼',
  DesignGuideText: 'INPUT actvie',
  ActionBar: 'Main header scroll',
  YeluMission01: '우리 동네\n옐루옐루',
  YeluMission01_1: '3회 이상 소문내 주세요!',
  YeluIntroduction01: '전문 강사수 – 194명(전문 자격증 발급)',
  YeluPartnership: 'C:\\fakepath\\20201019_151212.png',
  YeluPick01: '눈높이에 맞게\n친구같이~',
  YeluEvent01: '종료된 이벤트',
  YeluEvent02: '당첨자 발표',
  YeluEvent03: '토,일, 공휴일 휴무',
  YeluEvent05: '첨부파일',
  MyYelu01: '우리동네\n옐루옐루',
  MyYelu01_1: '당월 누적 결제금액 달성\u200b',
  MyYelu02: '제품준비중',
  MyYelu03: '수량 1건 부분취소\u200b',
  MyYelu04: '취소 사유 선택',
  MyYelu04_1: '단순 변심',
  MyYelu05: '해당 기간동안 주문 내역이 없습니다.',
  MyYelu06: '주문번호 10330220330\u200b',
  MyYelu07: '취소 요청',
  MyYelu08: '보유하신 쿠폰이 없습니다.',
  MYYelu4th_01: 'MY찜',
  ModifyUserInfo: '마케팅 정보 수신 동의',
  SettingApp: '푸시 수신 설정',
  ChildManage: 'OOO님의 자녀 정보입니다.',
  ChildManageDelete: '삭제할 자녀정보를 선택해주세요\u200b.',
  ChildManageWrite: '생년월일',
  Notifications: '수업관련상담',
  Withdrawal01: '회원 탈퇴 확인',
  Withdrawal01_1: '회원 탈퇴를 하시겠습니까?',
  MyYelu09: '제품 리뷰 작성',
  MyYelu10: '+3',
  MyYelu10_1: '제품정보',
  MyYelu11: '중복선택 가능',
  MyYelu12: '1:1문의하기',
  MyYelu13: '외 3명',
  MyYelu13_1: '출석현황',
  YeluFind14: '[15:00~16:00]',
  MyYelu15: '나만의 등록번호를 잃어버리셨나요?',
  MyYelu16: '수업코드 : 401036\u200b',
  MyYelu16_1: '에 대한 검색결과',
  MyYelu17: '요일 / 시간 선택\u200b',
  MyYelu18: '수강하신 선생님을 선택해 주세요. ',
  MyYelu19: '수강 중이신 수업 정보가 맞는지\n다시 한번 확인해주세요.\u200b',
  YeluTube01: '옐루프렌즈송',
  YeluTube01List: '선택하신 영상이 내 플레이리스트에 추가되었습니다.',
  YeluTube01premiumPop: '프리미엄 영상입니다.',
  YeluTube01filterPop: '가나다순',
  YeluTube01Search: '에 대한 검색 결과가 없습니다.',
  YeluTube01vodPop: '개수 설정',
  YeluTube04PlayList: '영상 찜하러 가기',
  YeluMall01GoodsList: '위생/건강용품',
  YeluMall04: 'ylyl******',
  YeluMall05: '구매불가 삭제',
  YeluMall05_1: '장바구니에 담긴 제품이 없습니다.',
  YeluMall06: '예약불가 프로그램',
  YeluMall07: '등록된 주소가 없습니다.\n주소를 등록해주세요.',
  YeluMall07_1: '부재 시 경비실에 맡겨주세요.',
  YeluMall08: '적용 가능한 쿠폰이 없습니다.',
  YeluMall08_1: '2022.02.14 ~ 2022.02.24',
  YeluMall09: '주문 동의',
  YeluMall09_1: '주문내용을 확인하였으며, 결제에 동의합니다.',
  YeluMall09_2: '비투숙객 차량번호 등록',
  YeluMall10: '정상적으로 완료되었습니다.',
  YeluFind01: '현재 위치로 주소 등록',
  YeluFind01_1: '내 주소 관리',
  YeluFind02: '현재위치에서 검색\u200b',
  YeluFind03: '검색조건',
  YeluFind03_1: '사전접수가능',
  YeluFind04: '고객센터 전화하기',
  YeluFind05: '지역 검색',
  YeluFind06: '다른 장소 선택',
  YeluFind06_1: '달력영역',
  YeluFind06_2: '예약가능한 선생님을 선택해주세요',
  YeluFind06_3: '꼭 확인해주세요!',
  YeluFind06_4: '수업장소를 변경해서 다시 선택해주세요',
  YeluFind07: '예상 결제금액',
  YeluFind08: '1Day Class',
  YeluFind08_1: '* 옐루챔프(문화센터) 수업은 문화센터에서 신청이 가능합니다.',
  YeluFind08_2: '3주차 커리큘럼',
  YeluFind09: '현재 10% 할인가로 사전예약접수가 가능합니다.',
  YeluFind09_1: '등록된 자녀가 없습니다.',
  YeluFind10: '옐루홈 예약이 가능한 선생님입니다.',
  YeluFind10_1: '아이들이 마음을 잘 헤아려주세요',
  YeluMall11: '빠른 수업 찾기',
  YeluFind11_1: '검색 초기화',
  YeluCscenter01: '분류선택',
  YeluCscenter02: '나의 문의내역',
  YeluCscenter03: '1:1 문의가 완료되었습니다',
  Login: '비밀번호 찾기',
  JoinMember01: '카카오로 시작하기',
  JoinMember02: '영문,숫자,특수문자 중 2가지 이상 의 문자조합 8-32자로 입력해주세요.',
  JoinMember03: '내 주변 옐루 찾아보기',
  JoinMember04: '모든 약관 동의',
  JoinMember05: '2:45 남음',
  JoinMember06: '인증번호 받기',
  JoinMember07: 'yel***@yelu.test',
  JoinMember08: '인증번호가 도착하지 않았나요?',
  JoinMember10: '비밀번호 재설정이\n완료되었습니다.',
};

/** Pages with controls that react to a press. */
const interactivePages = [
  'SamplePopup',
  'MYYelu4th_01',
  'ChildManageDelete',
  'ChildManageWrite',
  'ModifyUserInfo',
  'SettingApp',
];

/** Pages with a header of their own, or none. */
const pagesWithoutCommonHeader = [
  'SamplePopup',
  'MYYelu4th_01',
  'YeluFind02',
  'YeluFind03',
  'YeluFind04',
  'JoinMember03',
  'JoinMember10',
];

/** The text of all mounted pages, covered ones included. */
const allText = (page: Page) => page.evaluate(() => document.body.innerText);

walk('every published page opens, says what it should, and answers no press', async ({ page, address }) => {
  const wrong: string[] = [];
  let count = 0;
  await page.emulateMedia({ reducedMotion: 'reduce' }); // pages open without an animation
  await open(page, address, { at: '/NoticeDetail/9001' });
  await tap(page, page.frameLocator('iframe').last().getByText('Published'));
  await waitForText(page, 'Common (5)');
  page.on('pageerror', (error) => wrong.push(error.message));
  const files = page.getByText(/^\w+\.tsx$/);
  for (const section of await page.locator('[role=button][aria-expanded]').allTextContents()) {
    await tap(page, page.getByText(section, { exact: true }));
    // The rows render when the browser is idle. Chromium reports that only to a page that draws frames.
    await becomes(() => waitForFrames(page, 50).then(() => files.count()), Number(/\d+(?=\)$)/.exec(section)));
    for (const file of await files.allTextContents()) {
      const name = file.replace('.tsx', '');
      const row = page.getByText(file, { exact: true });
      const heading = (await row.locator('xpath=preceding-sibling::*').textContent())!;
      const pressed = await row.elementHandle();
      await tap(page, row);
      count += 1;
      const expected = texts[name] ?? heading;
      await page
        .waitForFunction(
          (words) => !document.querySelector('[aria-busy=true]') && document.body.innerText.includes(words),
          expected,
          { timeout: 10_000 },
        )
        .catch(() => wrong.push(`${name} lacks "${expected}"`));
      if (!pagesWithoutCommonHeader.includes(name)) await page.getByText(heading, { exact: true }).last().waitFor();
      await page.waitForFunction((element) => {
        const { x, y } = element!.getBoundingClientRect();
        return !element!.contains(document.elementFromPoint(x + 1, y + 1)); // until the new page covers the list
      }, pressed);
      if (!interactivePages.includes(name)) {
        const before = await allText(page);
        await page.evaluate(() => {
          const list = [...document.querySelectorAll<HTMLElement>('[role=button]')].filter(
            (control) => control.checkVisibility() && control.getAttribute('aria-label') !== '뒤로',
          );
          const { innerWidth } = window;
          const own = list.filter((control) => {
            const box = control.getBoundingClientRect();
            const over = document.elementFromPoint(
              Math.min(Math.max(box.x + box.width / 2, 0), innerWidth - 1),
              box.y + box.height / 2,
            );
            return over && control.contains(over);
          });
          own.forEach((control) => control.click());
        });
        if ((await allText(page)) !== before) wrong.push(`${name} has changed`);
      }
      const left = await page.evaluateHandle(() => document.elementFromPoint(innerWidth / 2, innerHeight / 2)!);
      await page.goBack();
      await page.waitForFunction((element) => !element.isConnected, left);
    }
    await tap(page, page.getByText(section, { exact: true }));
  }
  same(wrong, []);
  same(count, 108);
});
