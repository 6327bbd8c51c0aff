import { filesOrigin, webOrigin } from '../files';
import { daysFromNow, format, upTo } from '../helpers';
import type {
  BannerRow,
  CodeRow,
  EventRow,
  MissionResultRow,
  MissionRow,
  NoticeRow,
  PickCardRow,
  PickRow,
  StartUpRow,
  VideoCategoryRow,
  VideoPickRow,
  VideoRow,
  VoteRow,
} from '../home';

import { picture } from './pictures';

const groups: Record<string, [codeId: string, codeNm: string, codeDc?: string, ordrSort?: string][]> = {
  APPLC_GRAD_CODE: [
    ['AP01', '전체', '전체'],
    ['AP02', '일반', '일반'],
    ['AP03', 'Premium', 'Premium'],
    ['AP04', '준회원', '준회원'],
  ],
  MBER_INTRST: [
    ['IN01', '신체놀이'],
    ['IN02', '언어'],
    ['IN03', '음악'],
    ['IN04', '미술'],
    ['IN05', '독서'],
  ],
  EXPSR_CODE: [
    ['EX01', '문화센터'],
    ['EX02', '직영센터'],
    ['EX03', '놀이교실'],
    ['EX04', '키즈카페'],
    ['EX05', '어린이집'],
    ['EX06', '체험관'],
  ],
  POSBL_PLACE_CODE: [
    ['RS01', '예약 가능'],
    ['RS02', '사전예약'],
    ['RS03', '무료체험'],
  ],
  SRCH_RECOMEND: [
    ['SR1', '신림'],
    ['SR2', '봉천'],
    ['SR3', '문화센터'],
    ['SR4', '사당'],
  ],
  SHOP_RECOMEND: [
    ['SH1', '블록'],
    ['SH2', '촉감'],
    ['SH3', '요술봉'],
  ],
  TUBE_RECOMEND: [
    ['TB1', '동요'],
    ['TB2', '율동'],
    ['TB3', '자장가'],
  ],
  APP_MV_ADVEN: [['101', '옐루빌리지']],
  APP_MV_DONTA: [['102', '옐루옐루 PLUS']],
  MAIN_LOTTIE: Array.from({ length: 12 }, (_, i) => [`Icon_${i + 1}`, `아이콘 ${i + 1}`, i < 6 ? 'Y' : 'N']),
  PROMTN_TRGET_CODE: [
    ['PRD', '옐루몰'],
    ['CLASS', '수업'],
    ['HOME', '옐루홈'],
    ['EVENT', '이벤트'],
  ],
  YELU_PICK_TY: [
    ['PK01', '놀이'],
    ['PK02', '육아'],
  ],
  BBS_CTGRY: [
    ['11', '자유수다'],
    ['12', '육아정보'],
    ['13', '수업후기'],
    ['14', '궁금해요'],
    ['15', '나눔'],
    ['16', '센터소식'],
    ['17', '책이야기'],
    ['18', '포토'],
  ],
  BBS_TY: [
    ['1', '공지'],
    ['2', '종강사진'],
    ['3', '수업이야기'],
    ['4', '질문'],
  ],
  BBS_U_TY: [
    ['3', '수업이야기'],
    ['4', '질문'],
  ],
  BBS_REPORT: [
    ['1', '광고'],
    ['2', '욕설'],
    ['3', '기타'],
  ],
  HELP_FAQ_CTGRY: [
    ['F1', '수업'],
    ['F2', '결제'],
    ['F3', '회원'],
  ],
  /** The reasons for cancelling an order, then those for a teaching-aid fee. */
  ORDER_CANCL: [
    ['CC1', '단순 변심', '', '2'],
    ['CC2', '주문 실수', '', '10'],
    ['CC3', '기타', '', '1'],
  ],
  TCHAID_CANCL: [
    ['TCC01', '수업 변경'],
    ['TCC02', '개인 사정'],
    ['TCC03', '직접 입력'],
    ['TCC04', '기타'],
  ],
  DLVY_MSSAGE: [
    ['DM1', '문 앞에 놓아주세요'],
    ['DM2', '경비실에 맡겨주세요'],
    ['DM3', ' 직접 입력 '],
  ],
  CLASS_SVENR: [
    ['CSV001', '4학기 : 옐루옐루 상장'],
    ['CSV002', '8학기 : 옐루옐루 메달'],
  ],
  HELP_QNA_CTGRY: [
    ['AUTH', '수업등록 문의'],
    ['PAY', '결제'],
    ['ETC', '기타'],
  ],
};

export const codes = (): CodeRow[] =>
  Object.entries(groups).flatMap(([upperCodeId, entries]) =>
    entries.map(([codeId, codeNm, codeDc = '', ordrSort], i) => ({
      upperCodeId,
      codeId,
      codeNm,
      codeDc,
      ordrSort: ordrSort ?? String(i + 1),
    })),
  );

const banner = (bannerNo: number, bannerTy: BannerRow['bannerTy'], linkTy: 'A' | 'B', bannerUrl?: string) => ({
  bannerNo,
  bannerTy,
  imageUrl: `${filesOrigin}/banner-${bannerNo}.png`,
  bannerUrl,
  linkTy,
  accmltCnt: 0,
});
const outside = 'https://example.com/';

export const banners = (): BannerRow[] => [
  banner(1, 'P', 'A', `${webOrigin}/ShopCart`),
  banner(2, 'P', 'B', outside),
  banner(3, 'P', 'A'),
  banner(4, 'N', 'A', `${webOrigin}/EventDetail/60`),
  banner(5, 'N', 'B', outside),
  banner(6, 'E', 'A', `${webOrigin}/EventDetail/60`),
  banner(7, 'E', 'B', outside),
];

export const startUp = (): StartUpRow[] => [
  {
    startUpNo: 1,
    sysNoticeAt: 'N',
    popupSj: '',
    popupRm: '',
    imageUrl: `${filesOrigin}/start-popup.png`,
    popupUrl: `${webOrigin}/EventDetail/60`,
    appVer: '1.0.0',
    dwld: 'https://example.com/yelu',
    enfrcAt: 'N',
  },
];

const pick = (mberNo: number, pickTy: PickRow['pickTy'], ...ids: number[]) =>
  ids.map((id): PickRow => ({ mberNo, pickTy, pickId: String(id) }));

export const picks = (): PickRow[] => [
  ...pick(1001, 'P', 1003, 1011, 1015),
  ...pick(1001, 'B', 103, 113, 114),
  ...pick(1001, 'T', 202, 214),
  ...pick(1001, 'C', 7006, 7012),
  ...pick(1009, 'P', ...upTo(21).map((n) => 1000 + n), 1031),
  ...pick(1009, 'B', ...upTo(25).map((n) => 110 + n)),
  ...pick(1009, 'T', ...upTo(25).map((n) => 209 + n)),
  ...pick(1009, 'C', ...upTo(25).map((n) => 7020 + n)),
];

const songs = ['아침 인사', '꼬마 기차', '무지개 우산', '잘 자요 달님', '손 씻기', '숲속 잔치', '빨간 사과'];

export const videos = (): VideoRow[] =>
  upTo(49).map((tubeNo) => {
    const ctgryCode = tubeNo > 37 ? 'SEMSTR' : tubeNo > 25 ? 'V2' : 'V1';
    const name =
      ctgryCode === 'V1' ? `동요 ${tubeNo}` : ctgryCode === 'V2' ? `율동 ${tubeNo - 25}` : `학기 놀이 ${tubeNo - 37}`;
    const n = tubeNo - 38;
    const file = tubeNo === 7 ? 6 : tubeNo;
    return {
      tubeNo,
      sj: tubeNo === 7 ? '동요 6' : name,
      dc: `아이와 함께 따라 해 보세요. 오늘의 노래는 "${songs[tubeNo % songs.length]}"예요.`,
      fileUrl:
        tubeNo === 9
          ? `${filesOrigin}/missing.mp4`
          : tubeNo === 8
            ? `${filesOrigin}/tube-8.m4a`
            : `${filesOrigin}/tube-${file}.mp4`,
      thumbUrl: tubeNo === 5 ? '' : `${filesOrigin}/tube-${file}.png`,
      revivTime: tubeNo % 2 ? 5 : 20,
      tubeTy: ['', 'B', 'P', 'N', 'BPN'][tubeNo] ?? '',
      ctgryCode,
      yearSet: String(daysFromNow(n % 2 === 1 ? -365 : 0).getFullYear()),
      semstr: n < 0 ? '' : String((n % 4) + 1),
      rdCnt: (tubeNo * 37) % 200,
      registDt: format(daysFromNow(-tubeNo), 'yyyy-MM-dd HH:mm:ss'),
    };
  });

export const videoCategories = (): VideoCategoryRow[] => [
  { codeId: 'V1', codeNm: '동요', cards: upTo(6) },
  { codeId: 'V2', codeNm: '율동', cards: upTo(4).map((n) => 25 + n) },
  { codeId: 'V3', codeNm: '이야기' },
  { codeId: 'SEMSTR', codeNm: '학기별 영상' },
];

export const videoPicks = (): VideoPickRow[] => [3, 1, 26].map((tubeNo) => ({ mberNo: 1001, tubeNo }));

const missionTexts = [
  '내 주변 수업 장소 찾기',
  '영상 다섯 편 보기',
  '장바구니에 담기',
  '앱 설정 둘러보기',
  '옐루빌리지 구경하기',
  '자녀 정보 등록하기',
  '봄 소풍 미션',
  '친구에게 다섯 번 공유하기',
  '댓글 남기기',
  '추천 코드 알려 주기',
  '이야기 다섯 편 쓰기',
  '좋아요 누르기',
  '선생님 찾아보기',
  '수업 다섯 번 등록하기',
  '옐루몰에서 주문하기',
  '상품 리뷰 쓰기',
  '육아 정보 읽기',
  '커뮤니티에 다섯 번 들르기',
];

export const missions = (): MissionRow[] =>
  missionTexts.map((text, i) => {
    const misnId = `MISN${String(i + 1).padStart(2, '0')}`;
    return {
      misnId,
      misnNm: `미션 ${i + 1}`,
      useAt: i === 6 ? 'N' : 'Y',
      newestAt: i === 8 ? 'Y' : 'N',
      btnAt: i === 3 ? 'N' : 'Y',
      comptStdrCnt: [2, 8, 11, 14, 18].includes(i + 1) ? 5 : 1,
      comptText: `"${text}" 미션을 해냈어요!`,
      notText: `${text}\n미션을 마치면 배지를 드려요.`,
    };
  });

export const missionResults = (): MissionResultRow[] => [
  { mberNo: 1001, misnId: 'MISN03', userIngCnt: 1 },
  { mberNo: 1001, misnId: 'MISN06', userIngCnt: 1 },
  { mberNo: 1001, misnId: 'MISN07', userIngCnt: 1 },
  { mberNo: 1001, misnId: 'MISN11', userIngCnt: 2 },
];

export function events(): EventRow[] {
  const event = (
    eventNo: number,
    eventSj: string,
    from: number,
    to: number,
    more: Partial<EventRow> = {},
  ): EventRow => ({
    eventNo,
    eventSj,
    sdate: format(daysFromNow(from), 'yyyy.MM.dd'),
    edate: format(daysFromNow(to), 'yyyy.MM.dd'),
    winAt: 'N',
    imageUrl: `${filesOrigin}/event-${eventNo}.png`,
    headline: '',
    eventCn: `<h2>${eventSj}</h2><p>아이와 함께 참여하고 작은 선물도 받아 가세요.</p>
<p><img src="${filesOrigin}/event-${eventNo}-detail.png" width="600" alt="${eventSj}"></p>`,
    ...more,
  });
  const vote = '<a href="https://example.invalid/navigation/EventVote">투표하러 가기</a>';
  return [
    event(123, '봄맞이 가족 사진전', -2, 20, {
      imageUrl: undefined,
      headline: '우리 가족의 봄을\n보여 주세요',
      fontCl: '#4c75ff',
    }),
    event(60, '우리 아이 최애 교구 투표', -5, 25, {
      eventCn: `<h2>가장 좋아하는 교구에 투표해 주세요</h2><p>${vote}</p>`,
    }),
    event(61, '신림센터 첫 방문 선물', -10, 30, { bcncId: 'YL101' }),
    event(62, '신림센터 친구와 함께', -12, 15, { bcncId: 'YL101' }),
    event(63, '관악점 무료 체험의 날', -8, 12, { bcncId: 'YL102' }),
    event(58, '겨울 놀이 도장 찍기', -90, -30),
    event(59, '가을 그림 그리기', -150, -100, { eventCn: '' }),
    event(57, '여름 물놀이 사진전 당첨자 발표', -200, -160, { winAt: 'Y' }),
  ];
}

export const votes = (): VoteRow[] => [{ mberNo: 1008, eventNo: 60, answer: '3' }];

export function notices(): NoticeRow[] {
  const attachment = (fileNo: number, orgFileNm: string, name?: string) => ({
    fileNo,
    orgFileNm,
    ...(name ? { filePath: `${filesOrigin}/${name}` } : {}),
  });
  const special: Record<number, Partial<NoticeRow>> = {
    24: {
      noticeSj: '봄 학기 수업 안내',
      upendExpsrAt: 'Y',
      fileList: [
        attachment(9241, '봄 학기 안내.pdf', 'notice-24.pdf'),
        attachment(9242, '시간표.xyz', 'notice-24.xyz'),
        attachment(9243, '준비 중인 자료.pdf'),
      ],
    },
    23: {
      noticeSj: '센터 이용 시간이 바뀌어요',
      noticeCn: `<p><img src="${filesOrigin}/notice-23.png" width="1200" alt="새 이용 시간"></p>
<table border="1"><tr><th>요일</th><th>시간</th></tr><tr><td>평일</td><td>10:00~18:00</td></tr><tr><td>토요일</td><td>10:00~15:00</td></tr></table>
<div style="height: 120px">일요일과 공휴일은 쉬어요.</div>
<p><a href="https://example.com/">자세히 보기</a> · <a href="https://example.com/?sale=10%25">10% 할인 소식</a></p>`,
    },
    22: {
      fileList: [attachment(9221, '놀이 안내.pdf', 'notice-22.pdf'), attachment(9222, '지난 자료.pdf', 'missing.pdf')],
    },
    20: { dspyAt: 'N' },
  };
  const notice = (noticeNo: number, days: number): NoticeRow => ({
    noticeNo,
    noticeSj: `옐루옐루 소식 ${noticeNo}`,
    noticeCn: '<p>안녕하세요, 옐루옐루입니다.</p><p>언제나 함께해 주시는 가족 여러분께 감사드려요.</p>',
    registDt: format(daysFromNow(days), 'yyyy-MM-ddTHH:mm:ss'),
    dspyAt: 'Y',
    upendExpsrAt: 'N',
    fileList: [],
    ...special[noticeNo],
  });
  const link = (name: string) => `<p><a href="https://example.invalid/navigation/${name}">${name}</a></p>`;
  return [
    ...upTo(24).map((n) => notice(25 - n, 1 - n)),
    {
      ...notice(9001, -400),
      noticeSj: '화면 모음',
      dspyAt: 'N',
      noticeCn: link('Published') + link('Samples'),
    },
  ];
}

export function pickCards(): PickCardRow[] {
  const card = (pickNo: number, sj: string, appLink?: string, more: Partial<PickCardRow> = {}): PickCardRow => {
    const { fileUrl, fileWidth, fileHeight } = picture(`pick-${pickNo}`, pickNo % 2 ? 'portrait' : 'landscape');
    return {
      pickNo,
      pickTy: pickNo % 2 ? 'PK01' : 'PK02',
      sj,
      fileUrl,
      fileWidth,
      fileHeight,
      ...(appLink ? { appLink } : {}),
      ...more,
    };
  };
  return [
    card(1, '손끝으로 노는 하루', `${webOrigin}/Shop`),
    card(2, '장바구니 속 봄 준비', `${webOrigin}/ShopCart`),
    card(3, '숲에서 만난 친구들', 'https://example.com/'),
    card(4, '잠들기 전 10분 놀이', undefined, { fileWidth: undefined, fileHeight: undefined }),
    card(5, '이달의 깜짝 선물', undefined, { pickTy: 'PK99' }),
  ];
}
