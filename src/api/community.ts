import { get } from './call';
import type { CommonCode, FileRecord, Flag, Id } from './types';

/** An article, comment or reply of either board. */
export type ArticleRecord = {
  bbsNo: number;
  /** The article or comment that it answers. */
  upperBbsNo?: number;
  /** 1 article, 2 comment, 3 reply. */
  bbsDp: 1 | 2 | 3;
  /** On the board of a class: a code of `BBS_TY`. */
  bbsTy?: Id;
  /** On the parents' board: the category. */
  bbsManageNo?: Id;
  bbsManageNm: string;
  bbsSj: string;
  bbsCn: string;
  bbsImsges: FileRecord[];
  /** The author's member number. */
  registId: string;
  registDt: string;
  mberNcnm?: string;
  /** "T" teacher, "A" administrator. */
  mberTy: string;
  /** What a class review names. */
  bcncNo?: number;
  bcncNm?: string;
  instrctrNo?: number;
  instrctrNm?: string;
  instrctrNcnm?: string;
  likeAt: Flag;
  likeCnt: number;
  answerCnt: number;
  /** "N": deleted. */
  useAt: Flag;
  /** "N": hidden from the member. */
  dspyAt: Flag;
};

export const getCommunityCategories = () => get<CommonCode[]>('/v1/bbs/ctgry');
