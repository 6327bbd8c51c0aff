import { get, post } from './call';
import { thenRenew } from './queries';
import type { CommonCode, CountedList, Id } from './types';

/** One video of the channel. */
export type TubeRecord = {
  tubeNo: number | string;
  sj: string;
  dc: string;
  fileUrl: string;
  thumbUrl: string;
  /** Running time in seconds. */
  revivTime: number | string;
  /** Flag letters: "B" best, "P" premium, "N" new. */
  tubeTy: string;
};

/** The member's playlist. */
export const getTubePickList = () => get<TubeRecord[]>('/v1/tube/pick-list');

export type TubeCategoryRecord = Pick<CommonCode, 'codeId' | 'codeNm'>;

/** A category with some of its videos. */
export type TubeCardRecord = TubeCategoryRecord & { tubeList?: TubeRecord[] };

export const getTubeMain = () => get<{ ctgryList: TubeCategoryRecord[]; tubeList: TubeCardRecord[] }>('/v1/tube/main');

/** `sort` is a value of `SortItem`, `semstr` one of `SemstrItem`. */
export const getTubeCategory = (
  pageNum: number,
  pageSize: number,
  ctgryCode?: string,
  searchKeyword?: string,
  sort?: string,
  semstr?: string,
  yearSet?: string,
) =>
  get<{ tubeList: CountedList<TubeRecord> }>('/v1/tube/ctgry', {
    pageNum,
    pageSize,
    ctgryCode,
    searchKeyword,
    sort,
    semstr,
    yearSet,
  });

export const getTubePick = (tubeNo: Id) => get<TubeRecord>('/v1/tube/detail', { tubeNo });

export const postSearchKeywordAutoComplete = (srchTy = 'TUBE', srchWrd: string) =>
  post<string[]>('/v1/common/comm/auto-word', { srchTy, srchWrd });

/** An empty answer means that nothing has changed, here and in the next one. */
export const setTubePickList = (body: { tubeNo: Id[] }) => thenRenew(post('/v1/tube/pick-set', body), 'playlist');

export const deleteTubePickList = (body: { tubeNo: Id[] }) => thenRenew(post('/v1/tube/pick-del', body), 'playlist');

/** Counts a view. */
export const getTubeLogging = (tubeNo: Id) => get<unknown>('/v1/tube/rdcnt', { tubeNo });
