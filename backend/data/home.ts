import type {
  AppVersionInfo,
  BannerRecord,
  EventPopupInfo,
  EventRecord,
  NoticeDetailRecord,
  NoticeRecord,
  PickBoardItem,
} from '@/api/common';
import type { MissionRecord } from '@/api/mypage';
import type { TubeRecord } from '@/api/tube';
import type { CommonCode } from '@/api/types';

import type { Flag } from './files';

/** Its key is `upperCodeId` (the name of the group) and `codeId`. */
export type CodeRow = CommonCode;

/** `accmltCnt` counts the taps. */
export type BannerRow = BannerRecord & { bannerTy: 'P' | 'N' | 'E'; accmltCnt: number };

/** What the application requests when it starts. There is only one row, with the key 1. */
export type StartUpRow = EventPopupInfo & AppVersionInfo & { startUpNo: 1 };

/**
 * A heart that a member has put on a product ("P"), place ("B"), teacher ("T") or class ("C"). `pickId` is always text.
 */
export type PickRow = { mberNo: number; pickTy: 'P' | 'B' | 'T' | 'C'; pickId: string };

/** `fileUrl` isn't percent-encoded: the client escapes the whole address. */
export type VideoRow = Omit<TubeRecord, 'tubeNo'> & {
  tubeNo: number;
  sj: string;
  ctgryCode: string;
  yearSet: string;
  /** "1" to "4", or ''. */
  semstr: string;
  rdCnt: number;
  registDt: string;
};

/** The category "SEMSTR" has the videos by semester. `cards` = its videos on the main page. */
export type VideoCategoryRow = { codeId: string; codeNm: string; cards?: number[] };

/** A video in a member's playlist. The table keeps the order in which they were added. */
export type VideoPickRow = { mberNo: number; tubeNo: number };

export type MissionRow = Omit<MissionRecord, 'userComptAt' | 'userIngCnt'>;

export type MissionResultRow = { mberNo: number; misnId: string; userIngCnt: number };

export type EventRow = EventRecord & {
  winAt: Flag;
  /** HTML, or ''. */
  eventCn: string;
  bcncId?: string;
};

export type VoteRow = { mberNo: number; eventNo: number; answer: string };

export type NoticeRow = NoticeDetailRecord & Omit<NoticeRecord, 'fileAt'>;

export type PickCardRow = PickBoardItem;
