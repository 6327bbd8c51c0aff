import type { ClassCategoryRecord, ClassPlaceDetailRecord, CurriculumWeekRecord } from '@/api/classes';
import type { AreaRecord } from '@/api/common';
import type { InstructorRecord } from '@/api/types';

import type { FileRow, Flag } from './files';

export type AreaRow = AreaRecord & { upperAreaCode: string; areaDp: 1 | 2 };

/** Flat, since the client sends one back as a query. */
export type CategoryRow = ClassCategoryRecord & { ctgryNo: number };

type PlaceText = 'bcncId' | 'bcncNm' | 'bplcTy1' | 'fullAdres' | 'tlphonNo' | 'bcncNotice' | 'bcncDetailCn';
type PlaceFlag = 'resveAt' | 'beffatResveAt' | 'freeExprnAt' | 'bcncNoticeDspyAt';

export type PlaceRow = Pick<ClassPlaceDetailRecord, PlaceText | PlaceFlag | 'la' | 'lo' | 'imageList'> & {
  bcncNo: number;
  /** A code of `EXPSR_CODE`. */
  placeTy: string;
  /** Begins with the code of its depth-2 area. */
  areaCode: string;
  adres1: string;
  /** Has classes with a teaching-aid fee. */
  tchaidAt: Flag;
  categories: CategoryRow[];
  /** Picks of members who aren't in these tables. */
  pickBase: number;
};

export type TeacherRow = Omit<InstructorRecord, 'instrctrNo' | 'pickCnt'> & {
  instrctrNo: number;
  classYear: string;
  classSemstr: string;
  /** Where the teacher gives classes. */
  bcncNos: number[];
  pickBase: number;
};

/** One week of a teacher's semester. */
export type CurriculumRow = Omit<CurriculumWeekRecord, 'curriculumImageList'> & {
  instrctrNo: number;
  classYear: string;
  classSemstr: string;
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
