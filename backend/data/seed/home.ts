import { filesOrigin, webOrigin } from '../files';
import type { BannerRow, CodeRow, StartUpRow } from '../home';

const groups: Record<string, [codeId: string, codeNm: string, codeDc?: string][]> = {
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
    ['SR4', '없는곳'],
  ],
  SHOP_RECOMEND: [
    ['SH1', '블록'],
    ['SH2', '촉감'],
    ['SH3', '요술봉'],
  ],
  TUBE_RECOMEND: [
    ['TB1', '동요'],
    ['TB2', '율동'],
    ['TB3', '없는영상'],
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
  HELP_QNA_CTGRY: [
    ['AUTH', '수업등록 문의'],
    ['PAY', '결제'],
    ['ETC', '기타'],
  ],
};

export const codes = (): CodeRow[] =>
  Object.entries(groups).flatMap(([upperCodeId, entries]) =>
    entries.map(([codeId, codeNm, codeDc = ''], i) => ({
      upperCodeId,
      codeId,
      codeNm,
      codeDc,
      ordrSort: String(i + 1),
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
