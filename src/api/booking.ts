import { get, listOf, optional } from './call';
import type { Id, InstructorRecord } from './types';

/** A day on which home lessons can begin, and the hours (numbers or texts) offered on it. */
export type HomePossibleDate = { ylHomeResveDt: string; ylHomeResveTime?: (number | string)[] };

/** The days on which a given number of lessons can begin. */
export type HomeCountDates = { ylHomeCnt: number; ylHomeResvePosblDtList?: HomePossibleDate[] };

export type HomeDateAnswer = {
  /** How many lessons can be booked at once. */
  ylHomeCnts?: number[];
  ylHomeDtList?: HomeCountDates[];
};

export const getHomeResveDt = (params: { homeAreaCode: string; instrctrNo?: Id }) =>
  get('/v1/ylhome/home-resve-dt', params).then(optional<HomeDateAnswer>);

type HomeTeacherQuery = {
  homeAreaCode?: string;
  /** Step of the reservation, from 1 on. */
  step?: number;
  srchwrd?: string;
  /** "D": only teachers who are free at the time that the next three fields describe. */
  selectTy?: 'D' | '';
  resveCnt?: number;
  resveBeginDe?: string;
  resveTime?: string;
};
/** The teachers who give home classes in an area. */
export const getHomeInstrctrList = (params: HomeTeacherQuery) =>
  get('/v1/ylhome/home-instrctr-list', params).then(listOf<InstructorRecord>);

/** The expected price; both counts are decimal texts. */
export const getHomeResvePc = (params: { homeChldrnCnt: string; homeTmeCnt: string }) =>
  get('/v1/ylhome/home-resve-pc', params).then(optional<{ ylHomeResvePc?: number }>);

/** @public */
export const getHomeResveAt = (params?: object) => get('/v1/ylhome/home-resve-at', params);
