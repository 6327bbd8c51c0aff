import type { FileRow, Flag } from './files';

export type AreaRow = {
  areaCode: string;
  area: string;
  /** Names separated by blanks. */
  fullArea: string;
  upperAreaCode: string;
  areaDp: 1 | 2;
};

/** Flat, since the client sends one back as a query. */
export type CategoryRow = {
  ctgryNo: number;
  classTyNm1: string;
  classCategoryNm: string;
  classTyNm2: string;
  classYear: string;
  classSemstr: string;
};

export type PlaceRow = {
  bcncNo: number;
  bcncId?: string;
  bcncNm: string;
  /** "BP05" = directly run centre. */
  bplcTy1: string;
  /** A code of `EXPSR_CODE`. */
  placeTy: string;
  /** Begins with the code of its depth-2 area. */
  areaCode: string;
  adres1: string;
  fullAdres: string;
  la: number;
  lo: number;
  tlphonNo: string;
  resveAt: Flag;
  beffatResveAt: Flag;
  freeExprnAt: Flag;
  tchaidAt: Flag;
  bcncNoticeDspyAt: Flag;
  bcncNotice: string;
  /** HTML. */
  bcncDetailCn: string;
  imageList: FileRow[];
  categories: CategoryRow[];
  /** Picks of members who aren't in these tables. */
  pickBase: number;
};

export type TeacherRow = {
  instrctrNo: number;
  instrctrNm: string;
  instrctrNcnm: string;
  instrctrImage: FileRow[];
  instrctrVido: FileRow[];
  instrctrWrd: string;
  yeluHomeAt: Flag;
  yeluHomeBsnsTy: { bsnsTy: string; bsnsTyNm: string }[];
  areaCode?: string;
  classYear: string;
  classSemstr: string;
  /** Where the teacher gives classes. */
  bcncNos: number[];
  pickBase: number;
};

/** One week of a teacher's semester. */
export type CurriculumRow = {
  instrctrNo: number;
  classYear: string;
  classSemstr: string;
  week: number;
  tchaidId: string;
  tchaidNm?: string;
  classSemstrNm: string;
  curriculumImageList: FileRow[];
};

/** When a teacher comes home in an area (a depth-2 code). */
export type HomeOfferRow = {
  areaCode: string;
  instrctrNo: number;
  /** How many lessons can be booked at once. */
  counts: number[];
  days: { resveDt: string; times: (number | string)[] }[];
  /** The home class of an hour. */
  classNos: Record<string, number>;
};
