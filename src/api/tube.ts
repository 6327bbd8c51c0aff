import { get, listOf, post, required, withPage } from './call';
import { invalidateAfter } from './queries';
import type { CommonCode, Id, PageQuery, PagedList } from './types';

/** One video of the channel. */
export type TubeRecord = {
  tubeNo: number | string;
  sj?: string;
  dc?: string;
  fileUrl?: string;
  thumbUrl: string;
  /** Running time in seconds. */
  revivTime?: number | string;
  /** Flag letters: "B" best, "P" premium, "N" new. */
  tubeTy?: string;
};

/** The member's playlist. */
export const getTubePickList = () => get('/v1/tube/pick-list').then(listOf<TubeRecord>);

export type TubeCategoryRecord = Pick<CommonCode, 'codeId' | 'codeNm'>;

/** A category with some of its videos. */
export type TubeCardRecord = TubeCategoryRecord & { tubeList?: TubeRecord[] };

export const getTubeMain = () =>
  get('/v1/tube/main').then(required<{ ctgryList?: TubeCategoryRecord[]; tubeList?: TubeCardRecord[] }>);

type VideoQuery = PageQuery & {
  ctgryCode?: string;
  searchKeyword?: string;
  /** A value of `SortItem`. */
  sort?: string;
  /** A value of `SemstrItem`. */
  semstr?: string;
  yearSet?: string;
};
export const getTubeCategory = (query: VideoQuery) =>
  get('/v1/tube/ctgry', query).then(withPage<{ tubeList: PagedList<TubeRecord> }>('tubeList'));

export const getTubePick = (tubeNo: Id) => get('/v1/tube/detail', { tubeNo }).then(required<TubeRecord>);

export const postSearchKeywordAutoComplete = (srchTy: 'TUBE', srchWrd: string) =>
  post('/v1/common/comm/auto-word', { srchTy, srchWrd }).then(listOf<string>);

/** An empty answer means that nothing has changed; the same holds for the next call. */
export const setTubePickList = (body: { tubeNo: Id[] }) => invalidateAfter(post('/v1/tube/pick-set', body), 'playlist');

export const deleteTubePickList = (body: { tubeNo: Id[] }) =>
  invalidateAfter(post('/v1/tube/pick-del', body), 'playlist');

/** Counts a view of the video. */
export const getTubeLogging = (tubeNo: Id) => get('/v1/tube/rdcnt', { tubeNo });
