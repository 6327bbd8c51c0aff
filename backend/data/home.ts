import type { Flag } from './files';

/** Its key is `upperCodeId` (the group's name) with `codeId`. */
export type CodeRow = { upperCodeId: string; codeId: string; codeNm: string; codeDc: string; ordrSort: string };

export type BannerRow = {
  bannerNo: number;
  bannerTy: 'P' | 'N' | 'E';
  imageUrl: string;
  bannerUrl?: string;
  linkTy: 'A' | 'B';
  /** Taps. */
  accmltCnt: number;
};

/** What the application asks for when it starts; there is one, with the key 1. */
export type StartUpRow = {
  startUpNo: 1;
  sysNoticeAt: Flag;
  popupSj: string;
  popupRm: string;
  imageUrl: string;
  popupUrl: string;
  appVer: string;
  dwld: string;
  enfrcAt: Flag;
};

/** "P" product, "B" place, "T" teacher, "C" class; `pickId` is always text. */
export type PickRow = { mberNo: number; pickTy: 'P' | 'B' | 'T' | 'C'; pickId: string };

export type VideoRow = {
  tubeNo: number;
  sj: string;
  dc: string;
  /** Not percent-encoded: the client escapes the whole address. */
  fileUrl: string;
  thumbUrl: string;
  /** In seconds. */
  revivTime: number;
  /** Letters "B", "P", "N" in any combination, or ''. */
  tubeTy: string;
  ctgryCode: string;
  yearSet: string;
  semstr: string;
  rdCnt: number;
  registDt: string;
};

/** "SEMSTR" = videos by semester. `cards` = the videos of its card on the main page. */
export type VideoCategoryRow = { codeId: string; codeNm: string; cards?: number[] };

/** In the order of adding. */
export type VideoPickRow = { mberNo: number; tubeNo: number };

export type MissionRow = {
  misnId: string;
  misnNm: string;
  useAt: Flag;
  newestAt: Flag;
  btnAt: Flag;
  comptStdrCnt: number;
  comptText: string;
  notText: string;
};

export type MissionResultRow = { mberNo: number; misnId: string; userIngCnt: number };

export type EventRow = {
  eventNo: number;
  eventSj: string;
  /** "yyyy.MM.dd" */
  sdate: string;
  edate: string;
  winAt: Flag;
  imageUrl?: string;
  headline: string;
  fontCl?: string;
  /** HTML, or ''. */
  eventCn: string;
  bcncId?: string;
};

export type VoteRow = { mberNo: number; eventNo: number; answer: string };

export type NoticeRow = {
  noticeNo: number;
  noticeSj: string;
  noticeCn: string;
  registDt: string;
  dspyAt: Flag;
  /** Pinned. */
  upendExpsrAt: Flag;
  fileList: { fileNo: number; orgFileNm: string; filePath?: string }[];
};

export type PickCardRow = {
  pickNo: number;
  /** A code of `YELU_PICK_TY`. */
  pickTy: string;
  sj: string;
  fileUrl: string;
  fileWidth?: number;
  fileHeight?: number;
  appLink?: string;
};
