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
